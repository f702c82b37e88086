import { QueryClientProvider as Provider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { queryClient } from './queryClient';

export const QueryClientProvider = ({ children }: PropsWithChildren) => (
  <Provider client={queryClient}>{children}</Provider>
);
