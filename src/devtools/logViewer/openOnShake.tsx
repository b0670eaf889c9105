/*
 * Opens the log in a bottom sheet on each shake and notes the opening in the session recording.
 * The header comes with this module and shows at once, while the content loads on its first render
 * and leaves its place blank until then.
 */
import { lazy, Suspense } from 'react';

import { fullstoryInfoLog } from '#/analytics/fullstory';
import { onShake } from '#/platform/shake';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

import { LogDiagnosticBottomModalHeader } from './LogDiagnosticBottomModalHeader';

/**
 * lazy expects a default export, so the named component is wrapped in one.
 */
const Content = lazy(async () => {
  const { LogDiagnosticBottomModalContent } = await import('./LogDiagnosticBottomModalContent');
  return { default: LogDiagnosticBottomModalContent };
});

/** Gives the way to stop listening for shakes. */
export const openOnShake = (): (() => void) =>
  onShake(() => {
    fullstoryInfoLog('Log Diagnostic Opened!');
    CustomBottomSheet.show({
      header: <LogDiagnosticBottomModalHeader />,
      children: (
        <Suspense>
          <Content />
        </Suspense>
      ),
      scrollable: true,
    });
  });
