import { focusManager, onlineManager } from '@tanstack/react-query';
import { useOnAppStateChange } from '@/core/appState';
import { useOnNetStateChange } from './useOnNetStateChange';

/** Lets the queries that ask for it refetch when the app or the network comes back. */
export function useQueryFocusAndOnlineCheckInit() {
  useOnAppStateChange((state) => focusManager.setFocused(state === 'active'));
  // As long as the device does not know, it is worth trying.
  useOnNetStateChange(({ isConnected }) => onlineManager.setOnline(isConnected ?? true));
}
