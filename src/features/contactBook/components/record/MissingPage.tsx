import { EmptyList } from '@/components/EmptyList';
import { Failure, Loading } from '@/components/LoadState';

interface MissingPageProps {
  loading: boolean;
  error: Error | null;
  refetch: () => void;
}

/** What shows in place of a page that is not there, or not yet. */
export function MissingPage({ loading, error, refetch }: MissingPageProps) {
  if (loading) return <Loading />;
  return error ? <Failure error={error} onRetry={refetch} /> : <EmptyList isSuccess />;
}
