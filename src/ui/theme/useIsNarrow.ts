import { useWindowSize } from '#/platform/windowSize';

/** On phones as narrow as this, some texts that just fit on all others need smaller letters or other room. */
export const useIsNarrow = (): boolean => useWindowSize().width < 360;
