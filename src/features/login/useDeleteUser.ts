import { type MutationOptions, useMutation } from '@/core/query';
import { deleteUser, type DeleteUserRequest } from '@/features/account';

type Handlers = Pick<MutationOptions<boolean, DeleteUserRequest, unknown>, 'onSuccess' | 'onError'>;

export const useDeleteUser = ({ onSuccess, onError }: Handlers) =>
  useMutation(deleteUser, { onSuccess, onError });
