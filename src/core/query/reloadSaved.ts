import type { QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';

let running = 0;

/** Reads again what a write has made stale that was carried out. */
export async function reloadSaved(keys: readonly QueryKey[]) {
  running += 1;
  await Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
  running -= 1;
}

/** A reading that fails now must not pass for the failure of what the user has just saved. */
export const isReloadingSaved = () => running > 0;
