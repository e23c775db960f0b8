import {type ReactNode, useEffect, useState} from 'react';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {logError} from '#/services/logger';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {LoadingSkeleton} from './LoadingSkeleton';

interface LoadingOrErrorViewProps {
  /** Progress of the operation that the content waits for. */
  loadingState?: FETCH_STATUS;
  children?: (isLoading: boolean) => ReactNode;
  errorMessage?: string;
  /** Shows the skeleton up to the first success only. */
  useLoadOnce?: boolean;
}

/** Shows content, a skeleton above it or an apology, as the progress of a back-end operation has it. */
export function LoadingOrErrorView({
  children,
  errorMessage,
  loadingState = FETCH_STATUS.NOT_YET_FETCHED,
  useLoadOnce = false,
}: LoadingOrErrorViewProps) {
  const [hasLoadedOnce, setLoadedOnce] = useState(false);
  const hasFailed = loadingState === FETCH_STATUS.FAIL;
  const isLoading = loadingState !== FETCH_STATUS.SUCCESS;

  useEffect(() => {
    if (!isLoading) setLoadedOnce(useLoadOnce);
  }, [isLoading, useLoadOnce]);
  useEffect(() => {
    if (hasFailed) logError('Page failed to render due to failed network call.');
  });

  if (hasFailed) return <ErrorCard message={errorMessage} testID="loading-error-card" />;
  return (
    <>
      {isLoading && !hasLoadedOnce && <LoadingSkeleton />}
      {children?.(isLoading)}
    </>
  );
}
