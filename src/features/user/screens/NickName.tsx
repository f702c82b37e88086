import { useState } from 'react';
import { Input } from '@/components/Input';
import { RightComponent } from '@/components/ScreenHeader';
import { useAlertError } from '@/core/errors';
import { useTrimText } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { changeDisplayName, Page } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { useOwnProfile } from '../useOwnProfile';

const errorMessageKeyMap = {
  INVALID_PARAMS: i18nKeys.QK_INVALID_PARAMS,
  USER_NOT_EXIST: i18nKeys.USER_NOT_EXIST,
};

export function NickName() {
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const alertError = useAlertError();
  const { displayName = '' } = useOwnProfile().profile ?? {};
  const [text, name, setText] = useTrimText(displayName);
  const [lastKnown, setLastKnown] = useState(displayName);
  if (displayName && displayName !== lastKnown) {
    setLastKnown(displayName);
    setText(displayName);
  }

  const { mutate, isLoading } = useMutation(
    changeDisplayName,
    {
      onSuccess() {
        void queryClient.invalidateQueries({ queryKey: noCacheQueryKeys.userProfile.toKey() });
        navigation.goBack();
      },
      onError: (error) => alertError({ error, errorMessageKeyMap }),
    },
    false,
  );
  const save = () => mutate(name);

  return (
    <Page
      rightComponent={<RightComponent loading={isLoading} onPress={save} />}
      title={i18nKeys.USER_CHANGE_NICKNAME}
    >
      <Input
        autoComplete="name"
        onChangeText={setText}
        onSubmitEditing={save}
        placeholder={i18nKeys.USER_NICKNAME}
        returnKeyType="done"
        textContentType="name"
        value={text}
      />
    </Page>
  );
}
