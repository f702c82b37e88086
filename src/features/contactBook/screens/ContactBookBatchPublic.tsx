import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ContactBookRecordTeacherStatus } from '@/common/constant/contactBook';
import { getLocalDayForUI } from '@/common/dates';
import { useAlert } from '@/components/alerts';
import { FieldRow } from '@/components/Card';
import { HeaderTitle } from '@/components/HeaderTitle';
import { Icon } from '@/components/Icon';
import { Page } from '@/components/Page';
import { Picker } from '@/components/pickers/Picker';
import { RightComponent } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useLeaveScreen, useRouteParams } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { getContactBookTeacherList } from '../api';
import { PublicTimeItem } from '../components/editors/PublicTimeItem';
import { useClassSelectorResult } from '../components/list/useDayList';
import { Card } from '../components/record/Card';
import { useContactBookPublishOrCancel } from '../mutations';
import { useContactBookTeacherRecordList, useScheduleDefault } from '../queries';
import { isWaiting } from '../rules/dayList';

const modes = [
  { value: 'now', label: i18nKeys.CONTACT_BOOK_BATCH_PUBLIC_PUBLIC_NOW },
  { value: 'schedule', label: i18nKeys.CONTACT_BOOK_BATCH_PUBLIC_PUBLIC_SCHEDULE },
] as const;
type Mode = (typeof modes)[number]['value'];

/** Publishes the drafts of a day together, now or later. */
export function ContactBookBatchPublic() {
  const { kidRecords, day } = useRouteParams<'contactBookBatchPublic'>();
  const alert = useAlert();
  const { leaveScreen } = useLeaveScreen();
  const { publishOrCancel, processing } = useContactBookPublishOrCancel();
  const [leftOut, setLeftOut] = useState<number[]>([]);
  const { selectedClassIds: classIds } = useClassSelectorResult();
  const { data: newest, isFetching } = useContactBookTeacherRecordList(
    day,
    classIds,
    ContactBookRecordTeacherStatus.All,
  );
  // With one draft that a colleague has published the whole request is refused. Others have been written on while
  // the list stood open: no kid goes without a page for that.
  const rows = kidRecords.flatMap(({ kid }) => {
    const record = (newest ?? kidRecords).find((row) => row.kid.id === kid.id)?.record;
    return record && isWaiting(record) && !leftOut.includes(kid.id) ? { kid, record } : [];
  });
  const schedule = useScheduleDefault(kidRecords[0]?.kid.gradeId ?? 0, day);
  const [mode, setMode] = useState<Mode>(schedule.isSchedulePublic ? 'schedule' : 'now');
  const [time, setTime] = useState(schedule.schedulePublicTime);
  const isScheduled = mode === 'schedule';

  function publish() {
    if (isScheduled && time < new Date()) {
      alert({ message: i18nKeys.CONTACT_BOOK_SCHEDULE_TIME_INVALID });
      return;
    }
    publishOrCancel({
      isBatch: true,
      records: rows.map(({ record }) => record),
      isPublic: true,
      publicTime: isScheduled ? time : undefined,
      kidNames: rows.map(({ kid }) => kid.name),
      day,
      read: async () =>
        (await getContactBookTeacherList({ day, classIds })).map(({ record }) => record),
      onSuccess: leaveScreen,
    });
  }
  return (
    <Page
      centerComponent={<HeaderTitle icon="zt-publish" title={i18nKeys.CONTACT_BOOK_BATCH_PUBLIC} />}
      disabledGoBack={processing}
      isSaving={processing}
      rightComponent={
        <RightComponent
          disabled={isFetching || rows.length === 0}
          loading={processing}
          onPress={publish}
        />
      }
    >
      <Text style={styles.tips}>{i18nKeys.CONTACT_BOOK_BATCH_PUBLIC_TIPS}</Text>
      <Card>
        <FieldRow
          label={i18nKeys.CONTACT_BOOK_BATCH_PUBLIC_TARGET_DAY}
          value={getLocalDayForUI(day)}
        />
        <FieldRow isBelow label={i18nKeys.QK_KID}>
          <View style={styles.kids}>
            {rows.map(({ kid }) => (
              <KidChip
                key={kid.id}
                name={kid.name}
                onRemove={() => setLeftOut((ids) => [...ids, kid.id])}
              />
            ))}
          </View>
        </FieldRow>
        <FieldRow label={i18nKeys.CONTACT_BOOK_BATCH_PUBLIC_PUBLIC_TYPE}>
          <Picker
            containerStyle={styles.mode}
            labelStyle={styles.modeText}
            onOk={(value) => setMode((current) => value ?? current)}
            options={modes}
            selectedValue={mode}
          />
        </FieldRow>
        {isScheduled && <PublicTimeItem onChange={setTime} publicTime={time} />}
      </Card>
    </Page>
  );
}

/** A kid who can be left out. */
function KidChip({ name, onRemove }: { name: string; onRemove: () => void }) {
  const translate = useTranslate();
  return (
    <View style={styles.chip}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Pressable
        accessibilityLabel={`${name} ${translate(i18nKeys.QK_DELETE)}`}
        accessibilityRole="button"
        hitSlop={8}
        onPress={onRemove}
        style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
      >
        <Icon color={colors.icon.primary} name="delete" size={18} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  tips: { color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
  kids: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    maxWidth: '100%',
    minHeight: 36,
    paddingLeft: 12,
    paddingRight: 4,
    borderRadius: 18,
    backgroundColor: colors.background.blueItem,
  },
  name: { flexShrink: 1 },
  remove: { alignItems: 'center', justifyContent: 'center', width: 28, height: 36 },
  pressed: { opacity: 0.6 },
  mode: { height: 44, minWidth: 140 },
  modeText: { textAlign: 'right' },
});
