import { useSelector } from '@/core/store';

export const useUserEmail = () => useSelector(({ auth }) => auth.user?.email ?? '');
