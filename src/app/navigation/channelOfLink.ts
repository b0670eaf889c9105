import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { isWayBack } from '#/ui/Screen/usePageChannel';

/** For the pages to which links have led, by their keys: the channel from before, and the one that the link has chosen. */
const choices = new Map<string, { before: Merchant; chosen: Merchant }>();

const pages = () => navigationRef.getRootState()?.routes.map(({ key }) => key) ?? [];

/** Opens the page of a link that has chosen a channel. */
export function openFromChannel(before: Merchant, open: () => void): void {
  const chosen = currentMerchant.read();
  const pagesBefore = pages();
  open();
  const page = pages().at(-1);
  if (page === undefined) return;
  const known = choices.get(page);
  // Of a page that lay further down nobody knows any more in which channel people were there.
  const layBeneath = pagesBefore.slice(0, -1).includes(page);
  if (known) known.chosen = chosen;
  else if (!layBeneath) choices.set(page, { before, chosen });
}

interface Removal {
  target?: string;
  data: { action: { type: string } };
}

/**
 * Whoever goes back from a link's page finds the one beneath in the channel from before: a look at another order must not
 * empty their basket. A channel that they have chosen themselves meanwhile stays.
 */
export function giveChannelBack({ target = '', data }: Removal): void {
  const choice = choices.get(target);
  choices.delete(target);
  if (!choice || !isWayBack(data.action) || currentMerchant.read() !== choice.chosen) return;
  currentMerchant.write(choice.before);
}
