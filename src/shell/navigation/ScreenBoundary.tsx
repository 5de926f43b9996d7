/*
 * Catches errors thrown while its children render and shows a failure page in their place. A retry
 * clears the flag, which mounts the children afresh, so their former state is gone.
 */
import { Component, type ReactNode } from 'react';
import { crashReports } from '@/platform/crashReports';
import { ScreenFailed } from '@/ui/kit/page/ScreenStates';

/** Keeps a screen that breaks from taking the app with it. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    // Reporting is a side effect, so it happens here and not in getDerivedStateFromError, which
    // React runs during rendering.
    crashReports.captureException(error);
  }

  render() {
    if (this.state.hasFailed) return <ScreenFailed onRetry={() => this.setState({ hasFailed: false })} />;
    return this.props.children;
  }
}
