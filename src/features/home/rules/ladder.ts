import type { AppSettings } from '#/services/appSettings/appSettings';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

export const BonusTypeEnum = { Constant: 'Constant', Percentage: 'Percentage' } as const;

/** What the operator has set up about the ladder in a channel. */
export interface EatAndWinContent {
  isAvailable: boolean;
  description: string;
  /** Whether the rewards are amounts of lira; else they are percentages. */
  isAmount: boolean;
}

/** Only delivery and take-away have a ladder. */
export function eatAndWinContent(
  merchant: Merchant,
  { generalSettings, delivery, pickup }: AppSettings = {},
): EatAndWinContent | undefined {
  const contents: Partial<Record<Merchant, [texts?: typeof pickup, bonusType?: string]>> = {
    [MerchantEnum.Delivery]: [delivery?.generalInformation, generalSettings?.eatToEarnBonusType],
    [MerchantEnum.Pickup]: [pickup, pickup?.eatToEarnBonusType],
  };
  const content = contents[merchant];
  return (
    content && {
      isAvailable: content[0]?.isEatEarnAvailable ?? false,
      description: content[0]?.eatToEarnText ?? '',
      isAmount: content[1] === BonusTypeEnum.Constant,
    }
  );
}

export interface EatAndWinStep {
  id: string;
  text: string;
}

/** The steps that have a reward, numbered anew. */
export const ladderSteps = (rewards: number[], isAmount: boolean): EatAndWinStep[] =>
  rewards
    .filter((reward) => reward > 0)
    .map((reward, index) => ({
      id: String(index + 1),
      text: isAmount ? `${reward} TL` : `%${reward}`,
    }));

export interface MultiFontTextRun {
  weight: 'regular' | 'bold';
  text: string;
}

/** Splits a text at its bold parts, which stand between "--*" and "*--". */
export const parseMultiFontTextFormat = (text: string): MultiFontTextRun[] =>
  text
    .split(/--\*(.*?)\*--/)
    .map((part, index) => ({ weight: index % 2 === 0 ? 'regular' : 'bold', text: part }));
