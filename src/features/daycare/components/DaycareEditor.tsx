import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfirm } from '@/components/alerts';
import { ListButton } from '@/components/Button';
import { FloatingSpinner } from '@/components/FloatingSpinner';
import { Page } from '@/components/Page';
import { hiddenPage } from '@/components/Pager/paging';
import { RightComponent } from '@/components/ScreenHeader';
import { useStableCallback } from '@/core/hooks';
import { useLeaveScreen } from '@/core/navigation';
import type { KidRecord } from '@/core/records/kids';
import { useSelector } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { TEXT_FIELDS } from '../inputs';
import { insertTemplates } from '../insertTemplates';
import { upsertModelIsChanged } from '../model';
import { useClearQuery, useSaveDaycare } from '../mutations';
import { useKidDaycareList } from '../queries';
import type { DaycareModel, InputType, TemplateChoice } from '../types';
import { RecordForm } from './fields/RecordForm';
import { SelectorModal } from './templates/SelectorModal';

type TextInputType = Exclude<InputType, 0>;

interface DaycareEditorProps {
  title: string;
  kid?: KidRecord;
  /** What is edited; read once. */
  firstModel: DaycareModel;
}

/** Writes a record. */
export function DaycareEditor({ title, kid, firstModel }: DaycareEditorProps) {
  const [upsertModel, setUpsertModel] = useState(firstModel);
  const [originModel, setOriginModel] = useState(firstModel.id ? firstModel : undefined);
  const [inputType, setInputType] = useState<TextInputType>();
  /** Where the caret stands in one of the texts: for the others that means nothing. */
  const [insertIndex, setInsertIndex] = useState<{ inputType: TextInputType; index: number }>();
  const { kidDaycareList, isLoadingKidDaycareList } = useKidDaycareList(firstModel.kidId);
  const { leaveScreen } = useLeaveScreen();
  const confirm = useConfirm(i18nKeys.QK_DAYCARE);
  const clearQuery = useClearQuery();
  const { mutate, isLoading: isUpdating } = useSaveDaycare();
  const isRecognizing = useSelector(({ voice }) => voice.recognizing);
  const isChanged = upsertModelIsChanged({ upsertModel, originModel });

  // Answers come late: they change the newest record, not that of the press.
  const change = (members: Partial<DaycareModel>) =>
    setUpsertModel((last) => ({ ...last, ...members }));

  function insert(type: TextInputType, choices: TemplateChoice[]) {
    const { field } = TEXT_FIELDS[type];
    const position = insertIndex?.inputType === type ? insertIndex.index : undefined;
    const texts = choices.map(({ content }) => content);
    setUpsertModel((last) => ({
      ...last,
      [field]: insertTemplates(last[field] ?? '', texts, position),
    }));
    setInsertIndex(undefined);
  }

  const settle = useStableCallback((saved: DaycareModel, isLeaving: boolean) => {
    setOriginModel(saved);
    // What was typed while the record was on its way is still to be saved.
    if (!isLeaving || upsertModelIsChanged({ upsertModel, originModel: saved })) return;
    leaveScreen();
    clearQuery();
  });
  const save = (isLeaving: boolean) =>
    mutate(
      { model: upsertModel, kidName: kid?.name },
      { onSuccess: (isSaved, { model }) => isSaved && settle(model, isLeaving) },
    );

  return (
    <View style={styles.fill}>
      <View style={styles.fill} {...(inputType && hiddenPage)}>
        <Page
          disabledGoBack={isUpdating}
          footer={
            <ListButton
              containerStyle={styles.apply}
              disabled={!isChanged || isUpdating || isRecognizing}
              loading={isUpdating}
              onPress={() => save(false)}
              title={i18nKeys.DAYCARE_APPLY_BTN_TEXT}
            />
          }
          onGoBackPress={(handle) => {
            if (!isChanged) {
              clearQuery();
              return;
            }
            handle?.preventDefault();
            confirm(() => {
              handle?.goBack();
              clearQuery();
            });
          }}
          rightComponent={
            <RightComponent
              disabled={isUpdating || isRecognizing}
              onPress={() => save(true)}
              title={i18nKeys.QK_SAVE}
            />
          }
          title={title}
        >
          {isUpdating && <FloatingSpinner />}
          <RecordForm
            hasSchoolLeaders={
              !firstModel.principal && !firstModel.gradeLeader && !firstModel.deputy
            }
            kid={kid}
            model={upsertModel}
            onChange={change}
            onChangeInsertIndex={(type, index) => setInsertIndex({ inputType: type, index })}
            onSelect={setInputType}
          />
        </Page>
      </View>
      {inputType && (
        <SelectorModal
          daycareModelList={kidDaycareList}
          inputType={inputType}
          isLoadingDaycareModelList={isLoadingKidDaycareList}
          onClose={() => setInputType(undefined)}
          onOk={(choices) => insert(inputType, choices)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, apply: { minHeight: 35, height: 35 } });
