import { type ColorName } from '../theme/colors';
import type { HeaderParams } from './headerParams';

export interface HeaderLook {
  titleColor: ColorName;
  iconColor: ColorName;
  backgroundColor: ColorName;
  borderBottomColor: ColorName;
  searchBackgroundColor: ColorName;
}

/** The colours of the white bar, or of the one in the theme's colour. */
export const headerLook = (isDefaultHeader: boolean, themeColor: ColorName): HeaderLook =>
  isDefaultHeader
    ? {
        titleColor: 'BW-jet',
        iconColor: themeColor,
        backgroundColor: 'BW-white',
        borderBottomColor: 'BW-lilia',
        searchBackgroundColor: 'BW-pearl',
      }
    : {
        titleColor: 'BW-white',
        iconColor: 'BW-white',
        backgroundColor: themeColor,
        borderBottomColor: themeColor,
        searchBackgroundColor: 'BW-white',
      };

export interface SlotWeights {
  leftFlex: number;
  middleFlex: number;
  rightFlex: number;
}

/** How the three slots share the bar's width, in tenths. Equal sides keep the middle truly centred. */
export function slotWeights({
  isBack = true,
  centered = true,
  isSearchInput = false,
  actions = [],
  middleRight,
}: HeaderParams): SlotWeights {
  const back = isBack ? 1 : 0;
  const side = Math.max(back, actions.length);
  const isBalanced = centered && !isSearchInput;
  const leftFlex = isBalanced ? side : back;
  const rightFlex = isBalanced ? side : actions.length;
  return { leftFlex, rightFlex, middleFlex: middleRight ? 1 : 10 - leftFlex - rightFlex };
}
