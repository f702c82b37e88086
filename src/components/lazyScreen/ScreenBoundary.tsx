import { Component, type PropsWithChildren } from 'react';
import { forgetUnusedQueries, queryClient } from '@/core/query';
import { crashReports } from '@/platform/crashReports';
import { reloadApp } from '@/platform/launch';
import { FailedScreen } from './FailedScreen';

/** The code of a screen did not arrive. */
export class CodeMissing extends Error {}

export class ScreenBoundary extends Component<PropsWithChildren, { error?: unknown }> {
  override state: { error?: unknown } = {};
  #wasCodeAskedAgain = false;

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override componentDidCatch(error: unknown) {
    crashReports.log(`screen failed: ${String(error)}`);
    // A newer release has taken the place of the one whose code is asked for.
    if (error instanceof CodeMissing && this.#wasCodeAskedAgain) {
      reloadApp().catch((failure) => crashReports.log(`app not reloaded: ${String(failure)}`));
    }
  }

  retry = () => {
    if (this.state.error instanceof CodeMissing) {
      this.#wasCodeAskedAgain = true;
    } else {
      // The screen would break again on the same data.
      forgetUnusedQueries(queryClient);
      void queryClient.invalidateQueries();
    }
    this.setState({ error: undefined });
  };

  override render() {
    return this.state.error ? <FailedScreen onRetry={this.retry} /> : this.props.children;
  }
}
