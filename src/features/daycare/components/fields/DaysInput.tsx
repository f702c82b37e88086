import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DaycareStageKey } from '@/common/constant';
import { BottomSheet } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { useReadDays } from '../../mutations/readings';
import type { DaycareDays, DaycareModel } from '../../types';
import { DaysInfo } from '../DayInput';
import { DigitsInput } from './DigitsInput';
import { FieldSheet } from './FieldSheet';

interface DaysInputProps {
  model: DaycareModel;
  onOk: (days: DaycareDays) => void;
}

/** The days of the year, which are changed together. */
export function DaysInput({ model, onOk }: DaysInputProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { kidId, year, stage, schoolDayCount, attendanceCount, absenceCount } = model;
  const days = { schoolDayCount, attendanceCount, absenceCount };
  return (
    <>
      <DaysInfo {...days} onPress={() => setIsOpen(true)} />
      <DaysInputModal
        {...days}
        kidId={kidId}
        onClose={() => setIsOpen(false)}
        onOk={onOk}
        stageKey={stage}
        visible={isOpen}
        year={year}
      />
    </>
  );
}

interface DaysFormProps extends DaycareDays {
  kidId: number;
  year: number;
  stageKey: DaycareStageKey;
  onClose: () => void;
  onOk: (days: DaycareDays) => void;
}

/** Changes the three counts together, or reads them from the attendance. */
const DaysInputModal = ({ visible, ...form }: DaysFormProps & { visible: boolean }) => (
  <BottomSheet isVisible={visible} onClose={form.onClose}>
    <DaysForm {...form} />
  </BottomSheet>
);

const counts = [
  ['schoolDayCount', i18nKeys.DAYCARE_DETAIL_SCHOOLDAYCOUNT],
  ['attendanceCount', i18nKeys.DAYCARE_DETAIL_ATTENDANCECOUNT],
  ['absenceCount', i18nKeys.DAYCARE_DETAIL_ABSENCECOUNT],
] as const;

function DaysForm({ kidId, year, stageKey, onClose, onOk, ...first }: DaysFormProps) {
  const translate = useTranslate();
  const [days, setDays] = useState<DaycareDays>(first);
  const { mutate, isLoading } = useReadDays();
  return (
    <FieldSheet isLoading={isLoading} onClose={onClose} onOk={() => onOk(days)}>
      <View style={styles.head}>
        <Text style={styles.year}>{`${year}${translate(i18nKeys.DAYCARE_SYNC_YEAR_INFO)}`}</Text>
        <Button
          containerStyle={styles.read}
          icon="zt-synchronize"
          iconProps={{ color: colors.ui.primary }}
          loading={isLoading}
          onPress={() => mutate({ kidId, year, stageKey }, { onSuccess: setDays })}
          title={i18nKeys.DAYCARE_DAY_COUNT_BY_LEAVE}
          type="outline"
        />
      </View>
      {counts.map(([name, label]) => (
        <DaysValueInput
          key={name}
          days={days[name]}
          label={label}
          onChange={(count) => setDays((last) => ({ ...last, [name]: count }))}
        />
      ))}
    </FieldSheet>
  );
}

interface DaysValueInputProps {
  label: string;
  days: number;
  onChange: (days: number) => void;
}

function DaysValueInput({ label, days, onChange }: DaysValueInputProps) {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <DigitsInput
        accessibilityLabel={translate(label)}
        containerStyle={styles.input}
        maxLength={3}
        onChange={onChange}
        value={days}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  year: {
    flexShrink: 0,
    color: colors.text.tip1,
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
  },
  read: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { width: 80, color: colors.text.secondary },
  input: { flex: 1 },
});
