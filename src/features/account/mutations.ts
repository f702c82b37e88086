import { useMutation } from '@/core/query';
import { checkIsUser } from './api';

/** Whether a password is the account's. */
export const usePasswordCheck = (onAnswer: (isRight: boolean) => void) =>
  useMutation(checkIsUser, { onSuccess: onAnswer });
