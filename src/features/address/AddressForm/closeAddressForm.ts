import { dropPages, navigationRef } from '#/services/navigation/navigationRef';

const FORM_PAGES = ['SelectAddressFromMap', 'CreateAddress', 'EditAddress'];

/** Takes the form away with the map that led to it: going back must not lead to what is done. */
export function closeAddressForm(): void {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const beneath = routes.findLastIndex(({ name }) => !FORM_PAGES.includes(name));
  dropPages(...routes.slice(beneath + 1).map(({ key }) => key));
}
