import { Retry } from '@/components/LoadState';

interface ReloadProps {
  queries: { error: unknown; isFetching: boolean; refetch: () => unknown }[];
}

/** Asks again for the parts of a screen that did not load. */
export function Reload({ queries }: ReloadProps) {
  const failed = queries.filter(({ error, isFetching }) => error !== null && !isFetching);
  if (failed.length === 0) return null;
  return <Retry onRetry={() => failed.forEach(({ refetch }) => refetch())} />;
}
