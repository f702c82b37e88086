import { Component, type PropsWithChildren } from 'react';
import { crashReports } from '@/platform/crashReports';
import { FailedScreen } from './FailedScreen';

export class ScreenBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    crashReports.log(`screen failed: ${String(error)}`);
  }

  retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? <FailedScreen onRetry={this.retry} /> : this.props.children;
  }
}
