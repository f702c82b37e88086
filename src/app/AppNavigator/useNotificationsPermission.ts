import { useEffect } from 'react';
import { hasNotificationsPermission, requestNotificationsPermission } from '@/core/appIcon';

async function ask() {
  if (!(await hasNotificationsPermission())) await requestNotificationsPermission();
}

export function useNotificationsPermission() {
  useEffect(() => void ask(), []);
}
