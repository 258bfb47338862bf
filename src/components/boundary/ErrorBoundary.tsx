import type { ReactNode } from 'react';
import { Component } from 'react';

interface ErrorBoundaryProps {
  /** Identifies what the children draw. When it changes after a failure, they are built anew. */
  of?: unknown;
  /** Drawn in place of the children until `retry` builds them anew. Without it nothing is drawn. */
  fallback?: (retry: () => void) => ReactNode;
  children: ReactNode;
}

interface State {
  of?: unknown;
  hasFailed: boolean;
}

/** Catches the errors of its children. Without it an error takes the whole application from the screen. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  state: State = { of: this.props.of, hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ of }: ErrorBoundaryProps, state: State) =>
    of === state.of ? null : { of, hasFailed: false };

  retry = () => this.setState({ hasFailed: false });

  render() {
    const { fallback, children } = this.props;
    return this.state.hasFailed ? fallback?.(this.retry) : children;
  }
}
