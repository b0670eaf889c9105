import { navigationRef } from '#/services/navigation/navigationRef';

const FORM_PAGES = ['SelectAddressFromMap', 'CreateAddress', 'EditAddress'];

/** Takes the form away with the map that led to it: going back must not lead to what is done. */
export function closeAddressForm(): void {
  const state = navigationRef.getRootState();
  if (!state) return;
  const routes = [...state.routes];
  while (FORM_PAGES.includes(routes.at(-1)?.name ?? '')) routes.pop();
  navigationRef.resetRoot(
    routes.length > 0
      ? { ...state, routes, index: routes.length - 1 }
      : { routes: [{ name: 'Split' }] },
  );
}
