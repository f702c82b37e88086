import { useMutation as useClientMutation } from '@tanstack/react-query';
import type { MutationOptions } from './types';
import { useWrappedOptions } from './useWrappedOptions';

export function useMutation<Data, Variables = void, Before = unknown>(
  mutate: (variables: Variables) => Promise<Data>,
  options: MutationOptions<Data, Variables, Before> = {},
  showError = true,
) {
  const wrapped = useWrappedOptions({ options, showError });
  const mutation = useClientMutation({ ...wrapped, mutationFn: mutate });
  return { ...mutation, isLoading: mutation.isPending };
}
