import type { ReactElement } from 'react';
import { nursery, renderWithApp, settle, signIn } from './nursery';

/** Opens a screen as one of the nursery's accounts, and waits until it has everything. */
export async function openAs(account: string, screen: ReactElement, params?: object) {
  await signIn(account);
  const app = await renderWithApp(screen, { params });
  await settle();
  return app;
}

/** What was sent with an operation, one for each request. */
export const bodies = (operation: string) => nursery.requests(operation).map(({ body }) => body);
