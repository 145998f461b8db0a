import { Component, type PropsWithChildren, type ReactNode } from 'react';

import { reportBugsnag } from '@/core/crash';

type ErrorBoundaryProps = PropsWithChildren<{
  /** Names the part of the app in reports. */
  section: string;
  /** `retry` draws the children anew. */
  fallback: (retry: () => void) => ReactNode;
}>;

/** Keeps a failure while drawing to its part of the app, and reports it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    reportBugsnag(error, { section: 'errorBoundary', values: { section: this.props.section } });
  }

  retry = () => this.setState({ hasFailed: false });

  override render() {
    const { fallback, children } = this.props;
    return this.state.hasFailed ? fallback(this.retry) : children;
  }
}
