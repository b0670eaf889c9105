import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';

import { reportCrash } from '#/platform/crashReports';
import { hideLaunchScreen } from '#/platform/launchScreen';
import { logger } from '#/services/logger/logger';
import { renewAnswers } from '#/services/query/renewAnswers';

import { behindVeil } from '../Loading/veil';
import { FailedPage } from '../TroublePage/FailedPage';

interface BoundaryProps extends PropsWithChildren {
  /** For a part of the window: the error page leaves its picture out. */
  isSmall?: boolean;
  /** Takes the error page's place where that is too much. It is given the way to try again. */
  fallback?: (retry: () => Promise<void>) => ReactNode;
}

/** Keeps a fault in one part of the app from taking the rest along: an error page stands in its place. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    logger.error('A part of the app failed', String(error), componentStack ?? '');
    reportCrash(error);
    // At the start it may still lie over the error page.
    hideLaunchScreen();
  }

  /** An answer that could not be drawn would fail again, also where other parts of the app hold on to it. */
  retry = async () => {
    await behindVeil(() => renewAnswers());
    this.setState({ hasFailed: false });
  };

  override render() {
    const { children, isSmall, fallback } = this.props;
    if (!this.state.hasFailed) return children;
    if (fallback) return fallback(this.retry);
    return <FailedPage isSmall={isSmall} onRetry={this.retry} />;
  }
}
