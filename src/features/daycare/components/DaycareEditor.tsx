import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfirm } from '@/components/alerts';
import { FloatingSpinner } from '@/components/FloatingSpinner';
import { Page } from '@/components/Page';
import { hiddenPage } from '@/components/Pager/paging';
import { RightComponent } from '@/components/ScreenHeader';
import { useStableCallback } from '@/core/hooks';
import { useLeaveScreen } from '@/core/navigation';
import type { KidRecord } from '@/core/records/kids';
import { useSelector } from '@/core/store';
import { i18nKeys } from '@/i18n';
import type { TextType } from '../inputs';
import { upsertModelIsChanged } from '../model';
import { useClearQuery, useSaveDaycare } from '../mutations';
import type { DaycareModel } from '../types';
import { useKidDaycareHandler } from '../useKidDaycareHandler';
import { RecordForm } from './fields/RecordForm';
import { UpdateAction } from './fields/UpdateAction';
import { SelectorModal } from './templates/SelectorModal';

interface DaycareEditorProps {
  title: string;
  kid?: KidRecord;
  /** What is edited; read once. */
  firstModel: DaycareModel;
}

/** Writes a record. */
export function DaycareEditor({ title, kid, firstModel }: DaycareEditorProps) {
  const handler = useKidDaycareHandler(firstModel);
  const { upsertModel } = handler;
  const [originModel, setOriginModel] = useState(firstModel.id ? firstModel : undefined);
  /** The text for which templates are offered. */
  const [inputType, setInputType] = useState<TextType>();
  const { leaveScreen } = useLeaveScreen();
  const confirm = useConfirm(i18nKeys.QK_DAYCARE);
  const clearQuery = useClearQuery();
  const { mutate, isLoading: isUpdating } = useSaveDaycare();
  const isRecognizing = useSelector(({ voice }) => voice.recognizing);
  const isChanged = upsertModelIsChanged({ upsertModel, originModel });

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
            <UpdateAction
              isEnabled={isChanged && !isUpdating && !isRecognizing}
              isUpdating={isUpdating}
              onSave={() => save(false)}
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
            handler={handler}
            hasSchoolLeaders={
              !firstModel.principal && !firstModel.gradeLeader && !firstModel.deputy
            }
            kid={kid}
            onSelect={setInputType}
          />
        </Page>
      </View>
      {inputType && (
        <SelectorModal
          inputType={inputType}
          kidId={firstModel.kidId}
          onClose={() => setInputType(undefined)}
          onOk={(choices) => handler.handleSelectedTemplates(inputType, choices)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
