/*
 * Shows the three kinds of switch in Storybook, inside the theme that their colours come from. The
 * switch keeps no selection, so the shared render writes what it asks for back into the story's
 * `checked` argument, and the redraw moves the thumb.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useArgs } from 'storybook/preview-api';

import { centred } from '#/devtools/storyWrappers';

import { ThemeProvider } from '../theme/ThemeProvider';
import { ToggleSwitch } from './ToggleSwitch';
import { ToggleSwitchEnum } from './toggleSwitchKinds';

const meta = {
  title: 'ToggleSwitch',
  component: ToggleSwitch,
  decorators: [
    centred,
    (Story) => (
      <ThemeProvider>
        <Story />
      </ThemeProvider>
    ),
  ],
  argTypes: { type: { control: 'select', options: Object.keys(ToggleSwitchEnum) } },
  render: function Render(args) {
    const [, updateArgs] = useArgs<typeof args>();
    // Stands after the args, so it replaces an onToggle that a story might give.
    return <ToggleSwitch {...args} onToggle={(checked) => updateArgs({ checked })} />;
  },
} satisfies Meta<typeof ToggleSwitch>;

export default meta;
type Story = StoryObj<typeof meta>;

/**
 * Names no type, so SmallSwitch falls back to the base kind.
 */
export const BaseToggleSwitch: Story = {
  name: 'BasseToggleSwitch',
  args: { checked: true, disable: false },
};

export const toggleSwitchWitchIcons: Story = {
  name: 'toggleSwitchWitchIcons',
  args: { type: 'toggleSwitchWithIcons', checked: false, disable: false },
};

export const SegmentControl: Story = {
  name: 'SegmentControl',
  args: {
    type: 'segmentControl',
    checked: false,
    disable: false,
    leftText: 'Adresime Gelsin',
    rightText: 'Dışarıdayım',
    leftIcon: 'home',
    rightIcon: 'home',
  },
};
