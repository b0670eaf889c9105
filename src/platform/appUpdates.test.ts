import type * as AppUpdates from './appUpdates';

const mockUpdates = {
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
};
jest.mock('expo-updates', () => mockUpdates);

// Tests get the browser's stand-in unless they name the phones' file.
const { installUpdate } = jest.requireActual<typeof AppUpdates>('./appUpdates.ts');

it.each([
  ['takes new code', { isAvailable: true, isRollBackToEmbedded: false }, 1],
  ['goes back to the code of the package', { isAvailable: false, isRollBackToEmbedded: true }, 1],
  ['goes on without news', { isAvailable: false, isRollBackToEmbedded: false }, 0],
])('%s', async (_title, answer, reloads) => {
  jest.clearAllMocks();
  mockUpdates.checkForUpdateAsync.mockResolvedValue(answer);
  await installUpdate();
  expect(mockUpdates.fetchUpdateAsync).toHaveBeenCalledTimes(reloads);
  expect(mockUpdates.reloadAsync).toHaveBeenCalledTimes(reloads);
});
