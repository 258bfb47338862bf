import type { ReactNode } from 'react';
import { Component } from 'react';

interface ErrorBoundaryProps {
  /** What the children draw. After a failure they are built anew once it is another one. */
  of?: unknown;
  /** Stands in their place until `retry` builds them anew. Without one there is nothing. */
  fallback?: (retry: () => void) => ReactNode;
  children: ReactNode;
}

interface State {
  of?: unknown;
  hasFailed: boolean;
}

/** Keeps to itself what breaks inside. Without one around it, an error takes the whole application from the screen. */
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
