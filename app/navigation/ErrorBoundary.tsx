import { Component, type ReactNode } from 'react';

interface ErrorBoundaryProps {
  /** Where the error report says it happened. */
  name: string;
  children: ReactNode;
  /** Drawn in place of what failed; nothing by default. */
  fallback?: (retry: () => void) => ReactNode;
  /** What is drawn: with another value it is tried again. */
  subject?: unknown;
}

/** A drawing error ends here, and is reported. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidUpdate({ subject }: ErrorBoundaryProps) {
    if (this.state.failed && subject !== this.props.subject) this.retry();
  }

  componentDidCatch({ message, name, stack }: Error) {
    void errorReport({ message, name, stack }, 1, { type: 'JSException', screenName: this.props.name });
  }

  retry = () => this.setState({ failed: false });

  render() {
    return this.state.failed ? this.props.fallback?.(this.retry) : this.props.children;
  }
}
