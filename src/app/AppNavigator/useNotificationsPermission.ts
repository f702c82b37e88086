import { useEffect } from 'react';
import { hasNotificationsPermission, requestNotificationsPermission } from '@/core/badge';

async function ask() {
  if (!(await hasNotificationsPermission())) await requestNotificationsPermission();
}

export function useNotificationsPermission() {
  useEffect(() => void ask(), []);
}
