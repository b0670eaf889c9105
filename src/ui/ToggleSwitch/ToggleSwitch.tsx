import type { IconName } from '../Icon/icons';
import type { ColorName } from '../theme/colors';
import { SegmentSwitch } from './SegmentSwitch';
import { SmallSwitch } from './SmallSwitch';
import type { ToggleSwitchType } from './toggleSwitchKinds';

interface ToggleSwitchProps {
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
  testID?: string;
}

/** The app's one control with two states. It keeps no selection of its own. */
export function ToggleSwitch({
  type = 'baseToggleSwitch',
  checked = false,
  disable = false,
  activeSwitchColor,
  accessibilityLabel,
  ...rest
}: ToggleSwitchProps) {
  if (type === 'segmentControl') return <SegmentSwitch {...rest} checked={checked} />;
  return (
    <SmallSwitch
      {...rest}
      type={type}
      checked={checked}
      disable={disable}
      activeSwitchColor={activeSwitchColor}
      accessibilityLabel={accessibilityLabel}
    />
  );
}
