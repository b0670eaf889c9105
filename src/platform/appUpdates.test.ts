import type * as AppUpdates from './appUpdates';

const mockUpdates = {
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
};
jest.mock('expo-updates', () => mockUpdates);

// Tests get the browser's stand-in unless they name the phones' file.
const { fetchUpdate } = jest.requireActual<typeof AppUpdates>('./appUpdates.ts');

it.each([
  ['takes new code', { isAvailable: true, isRollBackToEmbedded: false }, true],
  [
    'goes back to the code of the package',
    { isAvailable: false, isRollBackToEmbedded: true },
    true,
  ],
  ['goes on without news', { isAvailable: false, isRollBackToEmbedded: false }, false],
])('%s', async (_title, answer, isNew) => {
  jest.clearAllMocks();
  mockUpdates.checkForUpdateAsync.mockResolvedValue(answer);
  expect(await fetchUpdate()).toBe(isNew);
  expect(mockUpdates.fetchUpdateAsync).toHaveBeenCalledTimes(isNew ? 1 : 0);
});
