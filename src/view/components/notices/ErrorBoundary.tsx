import {Component, type ReactNode} from 'react';
import {logError} from '#/services/logger';
import {ErrorCard} from './ErrorCard';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Goes into the log with the error. */
  context?: string;
  /** What shows once something below has thrown: an apology, unless the place has no room for one. */
  fallback?: ReactNode;
}

/** Keeps an error of its content from taking the rest along. It recovers only under a new `key`. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, {hasError: boolean}> {
  override state = {hasError: false};

  static getDerivedStateFromError = () => ({hasError: true});

  override componentDidCatch(error: unknown) {
    logError(error, this.props.context);
  }

  override render() {
    const {children, fallback = <ErrorCard />} = this.props;
    return this.state.hasError ? fallback : children;
  }
}
