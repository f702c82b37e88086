import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Input } from '@/components/Input';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { RowWrapper } from '../RowWrapper';
import { DigitsInput } from './DigitsInput';

interface FieldProps<Value> {
  value?: Value | null;
  onChangeValue: (value: Value) => void;
  /** An empty field stands for what the kid's own class says. */
  hasClassInfo: boolean;
}

/** The class that the record shall name. */
export function ClassNameInput({ value, onChangeValue, hasClassInfo }: FieldProps<string>) {
  const label = i18nKeys.DAYCARE_DETAIL_TITLE_CLASS_NAME;
  return (
    <ClassRow label={label} note={hasClassInfo && i18nKeys.DAYCARE_CLASS_NAME_INPUT_INFO}>
      <Input
        containerStyle={styles.input}
        maxLength={20}
        onChangeText={onChangeValue}
        placeholder={i18nKeys.DAYCARE_INPUT_PLACEHOLDER}
        value={value ?? ''}
      />
    </ClassRow>
  );
}

/** The kid's number there. */
export function ClassCodeInput({ value, onChangeValue, hasClassInfo }: FieldProps<number>) {
  const label = i18nKeys.DAYCARE_DETAIL_TITLE_KID_CLASS_CODE;
  return (
    <ClassRow label={label} note={hasClassInfo && i18nKeys.DAYCARE_CLASS_CODE_INPUT_INFO}>
      <DigitsInput
        containerStyle={styles.input}
        isOptional
        keyboardType="numeric"
        maxLength={4}
        onChange={onChangeValue}
        value={value}
      />
    </ClassRow>
  );
}

interface SwitchDoneProps {
  isDone: boolean;
  onSwitchValue: (isDone: boolean) => void;
}

/** Says that nothing is missing in the record. */
export function SwitchDone({ isDone, onSwitchValue }: SwitchDoneProps) {
  const translate = useTranslate();
  const label = i18nKeys.DAYCARE_DETAIL_ISDONE;
  return (
    <RowWrapper label={label}>
      <Switch accessibilityLabel={translate(label)} onValueChange={onSwitchValue} value={isDone} />
    </RowWrapper>
  );
}

interface ClassRowProps {
  label: string;
  note: string | false;
  children: ReactNode;
}

const ClassRow = ({ label, note, children }: ClassRowProps) => (
  <RowWrapper containerStyle={styles.row} label={label} labelStyle={styles.label}>
    {children}
    {note && <Text style={styles.note}>{note}</Text>}
  </RowWrapper>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 12 },
  label: { width: 80 },
  input: { flex: 1 },
  note: {
    width: '100%',
    color: colors.text.tip1,
    fontSize: font.size.s,
    lineHeight: font.size.s * 1.6,
  },
});
