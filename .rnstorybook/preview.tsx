import type { Preview } from '@storybook/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { QueryClientProvider } from '#/services/query/queryClient.provider';
import { ThemeProvider } from '#/ui/theme/ThemeProvider';

const preview: Preview = {
  parameters: {
    controls: { matchers: { color: /(background|color)$/i, date: /Date$/ } },
  },
  // What components read from around them. Nothing of the app's start-up runs here.
  decorators: [
    (Story) => (
      <SafeAreaProvider>
        <QueryClientProvider>
          <ThemeProvider>
            <Story />
          </ThemeProvider>
        </QueryClientProvider>
      </SafeAreaProvider>
    ),
  ],
};

export default preview;
