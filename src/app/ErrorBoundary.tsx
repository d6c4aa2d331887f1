import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportBug } from '#/core/host/reportBug';
import { PageWrapper } from '#/ui/page/PageWrapper';

type Props = { onBack: () => void; children: ReactNode };

/** Keeps a screen that can't be drawn from leaving an empty page: there is a way back, and a tab can be tried again. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    reportBug(error, componentStack ?? '');
  }

  override render() {
    const { onBack, children } = this.props;
    if (!this.state.hasFailed) return children;
    const drawAnew = () => this.setState({ hasFailed: false });
    return <PageWrapper navigation={{ goBack: onBack }} isError emptyDesc="页面出错了" refresh={drawAnew} />;
  }
}
