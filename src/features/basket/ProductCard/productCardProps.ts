import type { ReactNode } from 'react';

import type { IconName } from '#/ui/Icon/icons';
import type { ColorName } from '#/ui/theme/colors';

export interface ProductBadge {
  text: string;
  icon?: IconName;
  /** The channel's colour when absent. */
  backgroundColor?: ColorName;
  /** Of the icon; the text is white. */
  textColor?: ColorName;
}

export interface ProductCardProps {
  name?: string;
  imageUrl?: string | null;
  hideImage?: boolean;
  /** The picture is grey. */
  disabled?: boolean;
  /** The first three show. */
  badges?: ProductBadge[];
  price?: number;
  discountedPrice?: number | null;
  currency?: string;
  /** How many are in the basket. Without it a tile has no buttons to change that. */
  count?: number;
  renderPlusButton?: boolean;
  renderMinusButton?: boolean;
  onPlus?: () => void;
  onMinus?: () => void;
  onPress?: () => void;

  /** The rest is for lines only: what was chosen, as `groupProductOptions` says it. */
  description?: string;
  /** How many were ordered. */
  quantity?: number;
  /** Takes the place of the card's own counter. */
  counter?: ReactNode;
  /** Nothing follows that a line would set it off from. */
  isLast?: boolean;
}
