import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { AppLang, i18nKeys, useLang } from '@/i18n';
import type { HealthRecord, HealthRow } from '../types';

interface SubtitleElementProps {
  row: HealthRow;
  showSwimPool: boolean;
}

/** What else was noted about the kid; nothing at all takes no room. */
export function SubtitleElement({ row, showSwimPool }: SubtitleElementProps) {
  const { displayHealthItems, symptom } = row;
  if (!showSwimPool && displayHealthItems.length === 0 && !symptom) return null;
  return (
    <View style={styles.notes}>
      {showSwimPool && <SwimmingPool row={row} />}
      {displayHealthItems.length > 0 && <DisplayOptionList names={displayHealthItems} />}
      {!!symptom && <SymptomItem symptom={symptom} />}
    </View>
  );
}

/** Every line goes on where the former one ends. */
const removeEnterAndEmptyLine = (text?: string | null) => (text ?? '').replaceAll(/[\r\n]/g, ' ');

function getSwimText({ isSwim = null }: HealthRecord) {
  if (isSwim === null) return i18nKeys.HEALTH_RECORD_SWIM_NO_CHOICE_LABEL;
  return isSwim ? i18nKeys.HEALTH_RECORD_SWIMMING_LABEL : i18nKeys.HEALTH_RECORD_UNSWIMMING_LABEL;
}

const SwimmingPool = ({ row }: { row: HealthRecord }) => (
  <>
    <Note label={i18nKeys.HEALTH_RECORD_ISSMIM_LABEL}>
      <Text style={styles.text}>{getSwimText(row)}</Text>
    </Note>
    {!(row.isSwim ?? true) && (
      <Note label={i18nKeys.HEALTH_RECORD_UMSMIM_LABEL}>
        <Text style={styles.text}>{removeEnterAndEmptyLine(row.unswimReason)}</Text>
      </Note>
    )}
  </>
);

const DisplayOptionList = ({ names }: { names: readonly string[] }) => (
  <Note label={i18nKeys.HEALTH_KID_SYMPTOMS}>
    <View style={styles.chips}>
      {names.map((name) => (
        <Text key={name} style={styles.chip}>
          {name}
        </Text>
      ))}
    </View>
  </Note>
);

const SymptomItem = ({ symptom }: { symptom: string }) => (
  <Note label={i18nKeys.HEALTH_KID_OTHER_SYMPTOM}>
    <Text numberOfLines={4} style={styles.text}>
      {removeEnterAndEmptyLine(symptom)}
    </Text>
  </Note>
);

function Note({ label, children }: { label: string; children: ReactNode }) {
  const isJapanese = useLang() === AppLang.JP;
  return (
    <View style={styles.note}>
      <Text style={[styles.label, { width: isJapanese ? 76 : 104 }]} suffix=":">
        {label}
      </Text>
      <View style={styles.value}>{children}</View>
    </View>
  );
}

const lineHeight = font.size.m * 1.6;

const styles = StyleSheet.create({
  notes: {
    gap: 6,
    marginTop: 3,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  note: { flexDirection: 'row' },
  label: { color: colors.text.secondary, lineHeight },
  value: { flex: 1 },
  text: { lineHeight },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.ui.primaryRed,
    color: colors.text.error,
    backgroundColor: colors.background.orangeItem,
    fontSize: font.size.s,
    lineHeight: lineHeight - 2,
  },
});
