import { SegmentSwitch } from './SegmentSwitch';
import { SmallSwitch } from './SmallSwitch';
import type { ToggleSwitchProps } from './toggleSwitchKinds';

/** The app's one control with two states. It keeps no selection of its own. */
export const ToggleSwitch = (props: ToggleSwitchProps) =>
  props.type === 'segmentControl' ? <SegmentSwitch {...props} /> : <SmallSwitch {...props} />;
