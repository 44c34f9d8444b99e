import { Component, type ReactNode } from 'react';

interface ErrorBoundaryProps {
  /** The name of the place in the error report. */
  name: string;
  children: ReactNode;
  /** Drawn in place of what failed; nothing by default. */
  fallback?: (retry: () => void) => ReactNode;
  /** When this value changes, the boundary tries to draw its children again. */
  subject?: unknown;
}

/** What was reported already. A list can draw the same bad record again and again. */
const reported = new Set<string>();

/** Catches and reports errors that its children throw while they are drawn. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidUpdate({ subject }: ErrorBoundaryProps) {
    if (this.state.failed && subject !== this.props.subject) this.retry();
  }

  componentDidCatch({ message, name, stack }: Error) {
    const { name: screenName } = this.props;
    const key = `${screenName} ${message}`;
    if (!reported.has(key)) void errorReport({ message, name, stack }, 1, { type: 'JSException', screenName });
    reported.add(key);
  }

  retry = () => this.setState({ failed: false });

  render() {
    return this.state.failed ? this.props.fallback?.(this.retry) : this.props.children;
  }
}
