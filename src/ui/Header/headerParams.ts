import type { ReactNode } from 'react';

import type { IconProps } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import type { ColorName } from '../theme/colors';

/** An icon button of the header. */
export interface HeaderAction extends IconProps {
  /** A badge on the icon; 0 shows none. */
  totalCount?: number;
}

/** What shapes a screen's header. Screens give it with their route's parameters and may change it there. */
export interface HeaderParams {
  /** The white bar; false gives one in the theme's colour. */
  isDefaultHeader?: boolean;
  themeColor?: ColorName;
  /** False aligns the middle to the start. */
  centered?: boolean;

  isBack?: boolean;
  backIconSource?: IconName;
  backIconColor?: ColorName;
  backIconBadgeCount?: number;
  /** Runs in place of the usual way back, for the icon alone. */
  onPressGoBack?: () => void;

  title?: string;
  middleIcon?: IconProps;
  /** The app's logo in place of the title. */
  isLogo?: boolean;

  /** A search field in place of the title. */
  isSearchInput?: boolean;
  searchInputText?: string;
  searchInputPlaceholder?: string;
  onSearch?: (text: string) => void;
  onSearchFocus?: () => void;
  onSearchBlur?: () => void;

  actions?: HeaderAction[];
  /** Stands before the actions. */
  middleRight?: ReactNode;

  /** A second row with what looks like a search field and opens the screen for searching. */
  isBottomSearch?: boolean;
  bottomSearchText?: string;
  onPressBottomSearch?: () => void;
  bottomLeftActions?: HeaderAction[];
  bottomRightActions?: HeaderAction[];
  bottomMiddle?: ReactNode;
}
