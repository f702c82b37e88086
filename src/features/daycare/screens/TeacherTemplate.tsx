import { StyleSheet } from 'react-native';
import { customLeftPad } from '@/common/text';
import { useAlert } from '@/components/alerts';
import { Button, deleteTheme } from '@/components/Button';
import { FieldGroup, FieldRow } from '@/components/Card';
import { useDraft } from '@/components/form';
import { Input } from '@/components/Input';
import { ReloadLine } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { TextArea } from '@/components/TextArea';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { useTeacherTemplateUpdate } from '../mutations/templates';
import { useTeacherTemplateList } from '../queries';
import { convertToNumber, getTextLimit, MAX_CODE_LENGTH } from '../rules/inputs';

/** Writes one of the teacher's own templates. */
export function TeacherTemplate() {
  const { inputType, templateId, maxCode = 0 } = useRouteParams<'teacherTemplate'>();
  const translate = useTranslate();
  const alert = useAlert();
  const { isLoadingTeacherTemplate, teacherTemplateList } = useTeacherTemplateList(inputType);
  const template = teacherTemplateList.find(({ id }) => id === templateId);
  const { draft, change } = useDraft(
    {
      code: customLeftPad(template?.code ?? maxCode, MAX_CODE_LENGTH),
      content: template?.content ?? '',
    },
    { title: i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_DETAIL_TEMPLATE },
  );
  const { isSaving, isDeleting, ...update } = useTeacherTemplateUpdate(inputType);
  const isNew = templateId === undefined;
  // Without the template, a save would replace it by nothing.
  const isWaiting = !isNew && isLoadingTeacherTemplate;
  const isBusy = isWaiting || isSaving || isDeleting;

  function save() {
    const { code, content } = draft;
    if (code && content) {
      const template = { code: Number(code), content };
      if (isNew) update.saveTeacherTemplate(template);
      else update.updateTeacherTemplate({ id: templateId, ...template });
      return;
    }
    alert({
      title: isNew ? i18nKeys.QK_CREATE : i18nKeys.QK_EDIT,
      message: code
        ? i18nKeys.DAYCARE_EXAMPLE_SENTENCE_CONTENT_REQUIRED
        : i18nKeys.DAYCARE_EXAMPLE_SENTENCE_CODE_REQUIRED,
    });
  }
  return (
    <Page
      column="form"
      disabledGoBack={isSaving || isDeleting}
      rightComponent={
        <RightComponent
          disabled={isBusy}
          loading={isSaving}
          onPress={save}
          title={i18nKeys.QK_SAVE}
        />
      }
      title={
        isNew
          ? i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_DETAIL_TEMPLATE_CREATE
          : i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_DETAIL_TEMPLATE_MODIFY
      }
    >
      {isLoadingTeacherTemplate && <ReloadLine />}
      <FieldGroup>
        <FieldRow isBelow label={i18nKeys.QK_CODE}>
          <Input
            accessibilityLabel={translate(i18nKeys.QK_CODE)}
            clean={convertToNumber}
            disabled={isBusy}
            keyboardType="numeric"
            maxLength={MAX_CODE_LENGTH}
            onChangeText={(code) => change({ code })}
            placeholder={i18nKeys.DAYCARE_INPUT_PLACEHOLDER}
            value={draft.code}
          />
        </FieldRow>
        <FieldRow isBelow label={i18nKeys.QK_CONTENT}>
          <TextArea
            accessibilityLabel={translate(i18nKeys.QK_CONTENT)}
            disabled={isBusy}
            height={150}
            maxLength={getTextLimit(inputType)}
            onChangeText={(content) => change({ content })}
            placeholder={i18nKeys.DAYCARE_INPUT_PLACEHOLDER}
            value={draft.content}
          />
        </FieldRow>
      </FieldGroup>
      {templateId !== undefined && (
        <Button
          containerStyle={styles.delete}
          disabled={isBusy}
          fullWidth
          icon="delete2"
          loading={isDeleting}
          onPress={() => update.deleteTeacherTemplate(templateId)}
          theme={deleteTheme}
          title={i18nKeys.QK_DELETE}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  delete: { minHeight: 44 },
});
