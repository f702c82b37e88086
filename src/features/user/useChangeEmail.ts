import { logBizStart, Module, Operation } from '@/common/bizLog';
import { useAlertError } from '@/core/errors';
import { useMutation } from '@/core/query';
import { useTeacherQuery } from '@/core/teacher';
import { changeEmail, useUserEmail } from '@/features/account';
import { i18nKeys } from '@/i18n';

const errorMessageKeyMap = {
  INPUT_INVALID: i18nKeys.INPUT_INVALID,
  USER_NOT_EXIST: i18nKeys.USER_NOT_EXIST,
  EMAIL_EXISTS: i18nKeys.EMAIL_EXISTS,
  OLD_PASS_INVALID: i18nKeys.USER_OLD_PASS_INVALID,
  SERVER_ERROR: i18nKeys.QK_SERVER_ERROR,
};

interface Change {
  newEmail: string;
  password: string;
}

/** Asks the service to write to the new address; whoever gets the letter confirms the change. */
export function useChangeEmail(onSuccess: (newEmail: string) => void) {
  const email = useUserEmail();
  const { data: teacher } = useTeacherQuery();
  const alertError = useAlertError();

  async function change({ newEmail, password }: Change) {
    const endLog = logBizStart(Module.changeIdentifier, Operation.change, {
      操作: 'ﾒｰﾙｱﾄﾞﾚｽ変更',
      変更前: email,
      変更後: newEmail,
      教職員名: teacher?.name,
    });
    await changeEmail({ email, newEmail, password });
    void endLog({ 結果: '成功' });
  }
  return useMutation(
    change,
    {
      onSuccess: (_, { newEmail }) => onSuccess(newEmail),
      onError: (error) => alertError({ error, errorMessageKeyMap }),
    },
    false,
  );
}
