/*
 * Tests the hook from the shake to the opened sheet, with the sheet replaced by a plain render of
 * its header and children. The hook loads its listener through an import, so each test waits for
 * that before it shakes.
 */
import { act, cleanup, fireEvent, render, renderHook, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { recorded } from '#/platform/recorder';
import { diagnosticLog } from '#/services/http/diagnosticLog';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

import { logEntry } from './sampleLog';
import { useLogDiagnostic } from './useLogDiagnostic';

// The sheet itself needs a real layout to open.
const show = jest.spyOn(CustomBottomSheet, 'show').mockImplementation(({ header, children }) => {
  render(
    <>
      {header}
      {children}
    </>,
  );
});
/**
 * Hiding unmounts everything that was rendered, the hook included.
 */
const hide = jest.spyOn(CustomBottomSheet, 'hide').mockImplementation(cleanup);

// This clears the recorded calls but keeps the replacements for show and hide.
beforeEach(() => jest.clearAllMocks());

const shake = () => act(async () => void fireEvent.keyDown(window, { key: 'F2' }));

async function startApp() {
  const app = renderHook(useLogDiagnostic);
  // Waiting for the same module gives the hook's own import time to finish. A shake before that
  // would find nobody listening.
  await act(() => import('./openOnShake'));
  return app;
}

it('opens on a shake for as long as the app is there', async () => {
  const { unmount } = await startApp();
  await shake();
  expect(await screen.findByText('No Log Data')).toBeTruthy();
  expect(recorded('sessionRecording', 'log')).toMatchObject([
    { values: ['Log', 'Log Diagnostic Opened!'] },
  ]);

  // The listener is removed in a promise callback, so the unmount needs an async act before the
  // next shake.
  await act(async () => unmount());
  await shake();
  expect(show).toHaveBeenCalledTimes(1);
});

it('does nothing in production', async () => {
  process.env.EXPO_PUBLIC_ENV = 'PROD';
  await startApp();
  // The hook read the variable when it mounted, so it can go before the shake, and later tests
  // don't inherit it.
  delete process.env.EXPO_PUBLIC_ENV;
  await shake();
  expect(show).not.toHaveBeenCalled();
  expect(recorded('sessionRecording')).toEqual([]);
});

it('empties the log only when the developer is sure', async () => {
  const confirm = jest.spyOn(window, 'confirm').mockReturnValue(false);
  diagnosticLog.write([logEntry()]);
  await startApp();
  await shake();
  const clear = await screen.findByRole('button', { name: 'Clear All Logs' });
  await userEvent.click(clear);
  expect(diagnosticLog.read()).toHaveLength(1);
  expect(hide).not.toHaveBeenCalled();

  // The refusal left the sheet open, so the same button can be pressed again.
  confirm.mockReturnValue(true);
  await userEvent.click(clear);
  expect(diagnosticLog.read()).toEqual([]);
  expect(hide).toHaveBeenCalledTimes(1);
});
