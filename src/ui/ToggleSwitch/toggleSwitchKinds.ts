export const ToggleSwitchEnum = {
  baseToggleSwitch: 'baseToggleSwitch',
  toggleSwitchWithIcons: 'toggleSwitchWithIcons',
  segmentControl: 'segmentControl',
} as const;
export type ToggleSwitchType = keyof typeof ToggleSwitchEnum;

/** Where the thumb rests, off and on. The segment control's depends on its measured width. */
export function thumbRest(type: ToggleSwitchType, checked: boolean, width: number): number {
  if (type === 'baseToggleSwitch') return checked ? 15 : 1;
  if (type === 'toggleSwitchWithIcons') return checked ? 29 : 6;
  return checked ? 0.48 * width : 6;
}
