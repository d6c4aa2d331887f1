import { Component, type ErrorInfo, type ReactNode } from 'react';
import { Logger } from '#/core/host/Logger';
import { PageMessage } from './PageMessage';

type Props = { onBack: () => void; children: ReactNode };

/** Keeps a screen that can't be drawn from leaving an empty page without a way back. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    Logger.error(error.message, error, componentStack);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <PageMessage title="页面出错了" text="请返回后重试" onBack={this.props.onBack} />;
  }
}
