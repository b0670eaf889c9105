import type { ReactNode } from 'react';

import type { Merchant } from '#/services/channel/merchant';

import type { ButtonColor } from '../Button/buttonLooks';
import type { IconName } from '../Icon/icons';

export type ButtonGrid = 'vertical' | 'horizontal';

/** What a dialog shows, in a popup or in the bottom sheet. A button is there when it has a handler. */
export interface PopupOptions {
  topIcon?: IconName;
  /** False leaves the top icon its own colours. */
  hasIconColor?: boolean;
  iconSize?: { width: number; height: number };
  title?: string;
  description?: string;
  /** Of the description. */
  textAlign?: 'left' | 'center' | 'right';
  /** Adds a text field. */
  onChangeText?: (text: string) => void;
  placeholder?: string;
  inputErrorText?: string;
  inputMaxLength?: number;
  showMaxLength?: boolean;
  contentIcon?: IconName;
  children?: ReactNode;
  primaryButtonText?: string;
  onPressPrimaryButton?: () => void;
  primaryButtonDisabled?: boolean;
  secondaryButtonText?: string;
  onPressSecondaryButton?: () => void;
  tertiaryButtonText?: string;
  /** The third button has no place in the horizontal grid. */
  onPressTertiaryButton?: () => void;
  buttonGrid?: ButtonGrid;
  buttonColor?: ButtonColor;
  /** The current channel, unless the caller says otherwise. */
  merchant?: Merchant;
  isBackdrop?: boolean;
  /** Popup only: it speaks to no page, and stays when another one comes to the front. */
  isAboveAllPages?: boolean;
  /**
   * Popup only, for whoever waits for the answer: it went without a press on one of its buttons, with its page or for
   * another popup. Who shows a popup anew, to change its texts, hands over the same function.
   */
  onUnanswered?: () => void;
}
