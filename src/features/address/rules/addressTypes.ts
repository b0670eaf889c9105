/** The kinds of place, each with an icon of its name. The form doesn't offer the pin. */
export const ChoiceTypeEnum = { house: 'house', away: 'away', job: 'job', pin: 'pin' } as const;
type ChoiceType = keyof typeof ChoiceTypeEnum;

const NUMBERS: Partial<Record<ChoiceType, number>> = { job: 2, away: 3 };
const NAMES: Partial<Record<number, ChoiceType>> = { 2: 'job', 3: 'away', 4: 'pin' };

export const choiceTypeParseNumber = (name: ChoiceType): number => NUMBERS[name] ?? 1;
export const numberTypeParseChoice = (type?: number): ChoiceType => NAMES[type ?? 1] ?? 'house';
