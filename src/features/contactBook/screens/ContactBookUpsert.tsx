import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ContactBookRecordType } from '@/common/constant/contactBook';
import { useAskBeforeLeaving } from '@/components/form';
import { Frozen } from '@/components/Frozen';
import { KeyboardAvoidingView } from '@/components/KeyboardAvoidingView';
import { SafeAreaView } from '@/components/SafeAreaView';
import { RightComponent, ScreenHeader } from '@/components/ScreenHeader';
import { column } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { keyboard } from '@/platform/keyboard';
import { GenericItem } from '../components/editors/GenericItem';
import { SchedulePublic } from '../components/editors/SchedulePublic';
import { Card } from '../components/record/Card';
import { KidBar } from '../components/record/KidBar';
import { MissingPage } from '../components/record/MissingPage';
import { RefToParent } from '../components/record/RefToParent';
import { ToggleBtn } from '../components/record/ToggleBtn';
import { extractInfo } from '../rules/upsert';
import type { ContactBookItem, ContactBookItemValue } from '../types';
import { useContactBookUpsert } from '../useContactBookUpsert';
import { useScheduleDefault } from '../useScheduleDefault';
import { useSideTitle } from '../useSideTitle';

/** Writes the teachers' page about a kid and day, or changes it. */
export function ContactBookUpsert() {
  const params = useRouteParams<'contactBookUpsert'>();
  const record = params.action === 'edit' ? params.record : undefined;
  const { gradeId, kid, day, initItemValueMap, originalRecordId } = extractInfo(params);
  const { summaryItem, imageItem, normalItems, ...upsert } = useContactBookUpsert(
    gradeId,
    originalRecordId,
  );

  const schedule = useScheduleDefault(gradeId, day);
  const [itemValueMap, setItemValueMap] = useState(initItemValueMap);
  const [isPublic, setIsPublic] = useState(
    record ? !!record.publicTime : schedule.isSchedulePublic,
  );
  const [publicTime, setPublicTime] = useState(
    record?.publicTime ? new Date(record.publicTime) : schedule.schedulePublicTime,
  );
  const [uploadingIds, setUploadingIds] = useState<number[]>([]);
  const [isRefOpen, setIsRefOpen] = useState(false);
  const showSchedulePublicUI = !record || !!record.isDraft;

  const title = useSideTitle(ContactBookRecordType.Teacher);
  const askBeforeLeaving = useAskBeforeLeaving(title);

  function save() {
    keyboard.dismiss();
    upsert.save({
      kidId: kid.id,
      kidName: kid.name,
      day,
      itemValueMap,
      isPublic,
      publicTime,
      showSchedulePublicUI,
      originalPublicTime: record?.publicTime,
    });
  }
  const drawItem = (itemConfig: ContactBookItem, headerRight?: ReactNode) => (
    <GenericItem
      key={itemConfig.id}
      headerRight={headerRight}
      itemConfig={itemConfig}
      onChange={({ id }, value: ContactBookItemValue) =>
        setItemValueMap((current) => ({ ...current, [id]: value }))
      }
      onUploadingChange={({ id }, isUploading) =>
        setUploadingIds((ids) => (isUploading ? [...ids, id] : ids.filter((it) => it !== id)))
      }
      value={itemValueMap[itemConfig.id] ?? []}
    />
  );
  const openParents = <ToggleBtn onToggle={setIsRefOpen} style={styles.corner} value={isRefOpen} />;

  return (
    <SafeAreaView>
      <ScreenHeader
        disabledGoBack={upsert.isSaving}
        onGoBackPress={askBeforeLeaving}
        rightComponent={
          <RightComponent
            disabled={!upsert.hasItems || uploadingIds.length > 0}
            loading={upsert.isSaving}
            onPress={save}
            title={i18nKeys.QK_SAVE}
          />
        }
        title={title}
      />
      <KidBar day={day} kid={kid} />
      <KeyboardAvoidingView extraScrollHeight={40}>
        <Frozen isFrozen={upsert.isSaving} style={[column.page, styles.page]}>
          <RefToParent
            day={day}
            kidId={kid.id}
            onClose={() => setIsRefOpen(false)}
            visible={isRefOpen}
          />
          {!upsert.hasItems && <MissingPage {...upsert.itemState} />}
          {(summaryItem ?? imageItem) && (
            <Card>
              {summaryItem && drawItem(summaryItem, openParents)}
              {imageItem && drawItem(imageItem, !summaryItem && openParents)}
            </Card>
          )}
          {normalItems.length > 0 && (
            <Card title={i18nKeys.CONTACT_BOOK_LIFE_RECORD}>
              {normalItems.map((item) => drawItem(item))}
            </Card>
          )}
          {upsert.hasItems && showSchedulePublicUI && (
            <SchedulePublic
              isSchedulePublic={isPublic}
              onIsSchedulePublicChange={setIsPublic}
              onPublicTimeChange={setPublicTime}
              publicTime={publicTime}
            />
          )}
        </Frozen>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  corner: { marginLeft: 'auto' },
});
