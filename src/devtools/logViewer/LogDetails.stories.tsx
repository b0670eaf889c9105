/*
 * Stories for the details of one request, set in a padded scroll view: one that was answered and
 * one that timed out.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { ScrollView } from 'react-native';

import { LogDetails } from './LogDetails';
import { sampleLog } from './sampleLog';

/**
 * The gap skips the second sample. The order in sampleLog matters here: the first has status 200,
 * the third 504 with ECONNABORTED.
 */
const [answered, , timedOut] = sampleLog;

const meta = {
  title: 'LogDetails',
  component: LogDetails,
  decorators: [
    (Story) => (
      <ScrollView contentContainerStyle={{ padding: 16 }}>
        <Story />
      </ScrollView>
    ),
  ],
  args: { item: answered },
} satisfies Meta<typeof LogDetails>;

export default meta;

export const Answered: StoryObj<typeof meta> = {};
export const TimedOut: StoryObj<typeof meta> = { args: { item: timedOut } };
