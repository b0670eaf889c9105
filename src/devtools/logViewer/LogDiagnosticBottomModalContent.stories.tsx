/*
 * Stories for the log sheet's content with its header on top, once with the sample requests and
 * once with none. The content takes no entries as props, so each story fills the shared
 * diagnosticLog instead.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { ScrollView } from 'react-native';

import { diagnosticLog } from '#/services/http/diagnosticLog';

import { LogDiagnosticBottomModalContent } from './LogDiagnosticBottomModalContent';
import { LogDiagnosticBottomModalHeader } from './LogDiagnosticBottomModalHeader';
import { sampleLog } from './sampleLog';

const meta = {
  title: 'LogDiagnosticBottomModalContent',
  component: LogDiagnosticBottomModalContent,
  decorators: [
    (Story) => (
      <ScrollView>
        <LogDiagnosticBottomModalHeader />
        <Story />
      </ScrollView>
    ),
  ],
  // This has to happen before the render, because the content reads the log when it mounts and
  // does not follow later writes.
  beforeEach: () => diagnosticLog.write(sampleLog),
} satisfies Meta<typeof LogDiagnosticBottomModalContent>;

export default meta;

export const Requests: StoryObj<typeof meta> = {};
export const Empty: StoryObj<typeof meta> = { beforeEach: () => diagnosticLog.write([]) };
