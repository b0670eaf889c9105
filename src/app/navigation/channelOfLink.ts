import { basketSummaryOf } from '#/features/basket/data/basketSummary';
import {
  currentMerchant,
  type Merchant,
  MerchantEnum,
  takesOrders,
} from '#/services/channel/merchant';
import { readSalesChannelId } from '#/services/channel/salesChannelQuery';
import { readAnswer } from '#/services/http/answerQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { isWayBack } from '#/ui/Screen/usePageChannel';

interface Choice {
  /** The channel from before. */
  before: Merchant;
  /** The one that the link has chosen. */
  chosen: Merchant;
  /** What lay in its basket by then. */
  lines: number | undefined;
}

/** For the pages to which links have led, by their keys. */
const choices = new Map<string, Choice>();

/** How much lies in a channel's basket, as far as the app knows. */
function linesIn(merchant: Merchant): number | undefined {
  const { deliverySalesChannelId, pickupSalesChannelId } = readSalesChannelId();
  const channel = merchant === MerchantEnum.Pickup ? pickupSalesChannelId : deliverySalesChannelId;
  return readAnswer(basketSummaryOf({ channel }))?.itemCount;
}

/** Back in the channel from before, whoever has filled their only basket here would find none. */
const hasFilledBasket = ({ before, chosen, lines = 0 }: Choice): boolean =>
  takesOrders(before) && linesIn(before) === 0 && (linesIn(chosen) ?? 0) > lines;

const pages = () => navigationRef.getRootState()?.routes.map(({ key }) => key) ?? [];

/** Opens the page of a link that has chosen a channel. */
export function openFromChannel(before: Merchant, open: () => void): void {
  const chosen = currentMerchant.read();
  const lines = linesIn(chosen);
  const pagesBefore = pages();
  open();
  const page = pages().at(-1);
  if (page === undefined) return;
  const known = choices.get(page);
  // Of a page that lay further down nobody knows any more in which channel people were there.
  const layBeneath = pagesBefore.slice(0, -1).includes(page);
  if (known) Object.assign(known, { chosen, lines });
  else if (!layBeneath) choices.set(page, { before, chosen, lines });
}

interface Removal {
  target?: string;
  data: { action: { type: string } };
}

/**
 * Whoever goes back from a link's page finds the one beneath in the channel from before: a look at another order must not
 * empty their basket. A channel that they have chosen themselves meanwhile stays, and so does one in which they have begun
 * their only basket.
 */
export function giveChannelBack({ target = '', data }: Removal): void {
  const choice = choices.get(target);
  choices.delete(target);
  if (!choice || !isWayBack(data.action) || currentMerchant.read() !== choice.chosen) return;
  if (!hasFilledBasket(choice)) currentMerchant.write(choice.before);
}
