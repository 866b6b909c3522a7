import { Component, type ReactNode } from 'react';

type ErrorBoundaryProps = { onError: (error: Error) => void; children: ReactNode };

/**
 * React Native ends the app without a word over an error while a page is drawn, or while the app itself loads, and does
 * so again at each start.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error) {
    this.props.onError(error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
