import type { ReactNode } from 'react';
import { EmptyList } from '@/components/EmptyList';
import { Failure, Loading, Retry } from '@/components/LoadState';

interface LoadedProps<Data> {
  query: {
    data: Data | undefined;
    error: unknown;
    isFetching: boolean;
    refetch: () => unknown;
  };
  children: (data: Data) => ReactNode;
}

/** Draws a record, or a short list, once it is there. It stays in sight while it is loaded again, and when that fails. */
export function Loaded<Data>({
  query: { data, error, isFetching, refetch },
  children,
}: LoadedProps<Data>) {
  const isEmpty = data === undefined || (Array.isArray(data) && data.length === 0);
  if (!isEmpty) {
    return (
      <>
        {children(data)}
        {!!error && !isFetching && <Retry onRetry={refetch} />}
      </>
    );
  }
  if (isFetching) return <Loading />;
  return error ? <Failure error={error} onRetry={refetch} /> : <EmptyList isSuccess />;
}
