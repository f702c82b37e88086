import { useDraft } from '@/components/form';
import { Input } from '@/components/Input';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { useLeaveScreen } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useChangeDisplayName } from '../mutations';
import { useOwnProfile } from '../queries';

export function NickName() {
  const { leaveScreen } = useLeaveScreen();
  const { profile } = useOwnProfile();
  const { draft, change } = useDraft({ name: profile?.displayName ?? '' });
  const { mutate, isLoading } = useChangeDisplayName(leaveScreen);
  const save = () => mutate(draft.name.trim());

  return (
    <Page
      column="form"
      disabledGoBack={isLoading}
      isSaving={isLoading}
      rightComponent={<RightComponent loading={isLoading} onPress={save} />}
      title={i18nKeys.USER_CHANGE_NICKNAME}
    >
      <Input
        autoComplete="name"
        onChangeText={(name) => change({ name })}
        onSubmitEditing={save}
        placeholder={i18nKeys.USER_NICKNAME}
        returnKeyType="done"
        textContentType="name"
        value={draft.name}
      />
    </Page>
  );
}
