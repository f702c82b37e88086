import { Component, type ComponentType, type PropsWithChildren, useRef } from 'react';
import { useConfirm } from '@/components/alerts';
import { isAppOutdated, isCodeMissing } from '@/core/errors';
import { forgetUnusedQueries, queryClient, useOnNetStateChange } from '@/core/query';
import { crashReports } from '@/platform/crashReports';
import { reloadApp } from '@/platform/launch';

/** The code of a screen did not arrive. */
export class CodeMissing extends Error {}

export interface FailedProps {
  /** Why the code did not arrive; nothing where the screen broke. */
  error: unknown;
  onRetry: () => void;
}

/** What has failed without a connection asks again by itself. */
function OnReconnected({ retry }: { retry: () => void }) {
  const wasOffline = useRef(false);
  useOnNetStateChange(({ isConnected }) => {
    if (isConnected && wasOffline.current) retry();
    wasOffline.current = isConnected === false;
  });
  return null;
}

/** Only the newer release has the screen. Out of reach, it is no help: the screen tells what is wrong then. */
function Outdated({ Failed, error, onRetry }: FailedProps & BoundaryProps) {
  const confirm = useConfirm();
  return <Failed error={error} onRetry={() => void reloadApp(confirm).catch(onRetry)} />;
}

type BoundaryProps = PropsWithChildren<{ Failed: ComponentType<FailedProps> }>;

export class ScreenBoundary extends Component<BoundaryProps, { error?: unknown }> {
  override state: { error?: unknown } = {};

  static getDerivedStateFromError(error: unknown) {
    // A component may fetch more code by itself.
    const isFetching = isCodeMissing(error) || isAppOutdated(error);
    return { error: isFetching ? new CodeMissing(String(error), { cause: error }) : error };
  }

  override componentDidCatch(error: unknown) {
    crashReports.log(`screen failed: ${String(error)}`);
  }

  retry = () => {
    if (!(this.state.error instanceof CodeMissing)) {
      // The screen would break again on the same data.
      forgetUnusedQueries(queryClient);
      void queryClient.invalidateQueries();
    }
    this.setState({ error: undefined });
  };

  override render() {
    const { Failed, children } = this.props;
    const { error } = this.state;
    if (!error) return children;
    if (!(error instanceof CodeMissing)) return <Failed error={undefined} onRetry={this.retry} />;
    if (isAppOutdated(error.cause)) {
      return <Outdated Failed={Failed} error={error.cause} onRetry={this.retry} />;
    }
    return (
      <>
        <Failed error={error.cause} onRetry={this.retry} />
        <OnReconnected retry={() => this.setState({ error: undefined })} />
      </>
    );
  }
}
