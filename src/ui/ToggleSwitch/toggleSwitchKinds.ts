import type { IconName } from '../Icon/icons';
import type { ColorName } from '../theme/colors';

export const ToggleSwitchEnum = {
  baseToggleSwitch: 'baseToggleSwitch',
  toggleSwitchWithIcons: 'toggleSwitchWithIcons',
  segmentControl: 'segmentControl',
} as const;
export type ToggleSwitchType = keyof typeof ToggleSwitchEnum;

export interface ToggleSwitchProps {
  type?: ToggleSwitchType;
  /** On, or the right half. */
  checked?: boolean;
  /** A segment control ignores it. */
  disable?: boolean;
  /** Receives the value that the user asks for. The thumb moves when it comes back as `checked`. */
  onToggle?: (checked: boolean) => void;
  /** The base switch's colour when on, in place of the current channel's. */
  activeSwitchColor?: ColorName;
  /** For the segment control, as all that follow. An empty name shows no icon. */
  leftIcon?: IconName | '';
  rightIcon?: IconName | '';
  leftText?: string;
  rightText?: string;
  /** Colours the half that is not selected as the other channel. */
  opposite?: boolean;
  /** What a small switch turns on and off. */
  accessibilityLabel?: string;
}

/** Where the thumb rests, off and on. The segment control's depends on its measured width. */
export function thumbRest(type: ToggleSwitchType, checked: boolean, width: number): number {
  if (type === 'baseToggleSwitch') return checked ? 15 : 1;
  if (type === 'toggleSwitchWithIcons') return checked ? 29 : 6;
  return checked ? 0.48 * width : 6;
}
