import type { ReactElement } from 'react';
import { nursery, renderWithApp, settle, signIn } from '@/testing/nursery';

export const own = () => nursery.data.tasks.filter(({ institutionId }) => institutionId === 301);

export function taskWith(text: string) {
  const task = own().find(({ Content }) => Content.includes(text));
  if (!task) throw new Error(`There is no task "${text}".`);
  return task;
}

/** Opens a screen of the board and waits until it has everything. */
export async function openAs(account: string, screen: ReactElement, params?: object) {
  await signIn(account);
  const app = await renderWithApp(screen, { params });
  await settle();
  return app;
}

export const bodies = (operation: string) => nursery.requests(operation).map(({ body }) => body);
