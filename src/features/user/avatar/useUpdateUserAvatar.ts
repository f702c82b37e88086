import { AzureStorageModule } from '@/common/blobs';
import { useMutation } from '@/core/query';
import { changeAvatar } from '@/features/account';
import { type LocalFile, uploadFile } from '@/features/files';
import { getUserId, useSetAvatar } from './useSetAvatar';

async function update(picture: LocalFile) {
  const result = await uploadFile(picture, AzureStorageModule.other);
  if (!result.success) throw result.error;
  await changeAvatar({ userId: getUserId(), userAvatar: result.targetUrl });
  return result.targetUrl;
}

/** Stores a cropped photo as the account's picture. */
export const useUpdateUserAvatar = () => useMutation(update, { onSuccess: useSetAvatar() });
