import { StyleSheet, View } from 'react-native';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { DaycareModel } from '../../types';
import { Label } from '../Label';
import { RowWrapper } from '../RowWrapper';
import { DigitsInput } from './DigitsInput';

interface ClassFieldsProps {
  className?: string | null;
  kidClassCode?: number | null;
  /** An empty field stands for the kid's own class or number. */
  hasClassInfo: boolean;
  onChange: (members: Pick<DaycareModel, 'className' | 'kidClassCode'>) => void;
}

/** The class and the number that the record shall name. */
export function ClassFields({ className, kidClassCode, hasClassInfo, onChange }: ClassFieldsProps) {
  const translate = useTranslate();
  const { DAYCARE_DETAIL_TITLE_CLASS_NAME: nameLabel } = i18nKeys;
  const { DAYCARE_DETAIL_TITLE_KID_CLASS_CODE: codeLabel } = i18nKeys;
  return (
    <>
      <RowWrapper containerStyle={styles.row}>
        <View style={styles.field}>
          <View style={styles.label}>
            <Label>{nameLabel}</Label>
          </View>
          <Input
            accessibilityLabel={translate(nameLabel)}
            containerStyle={styles.input}
            maxLength={20}
            onChangeText={(text) => onChange({ className: text })}
            placeholder={i18nKeys.DAYCARE_INPUT_PLACEHOLDER}
            value={className ?? ''}
          />
        </View>
        {hasClassInfo && <Text style={styles.note}>{i18nKeys.DAYCARE_CLASS_NAME_INPUT_INFO}</Text>}
      </RowWrapper>
      <RowWrapper containerStyle={styles.row}>
        <View style={styles.field}>
          <View style={styles.label}>
            <Label>{codeLabel}</Label>
          </View>
          <DigitsInput
            accessibilityLabel={translate(codeLabel)}
            containerStyle={styles.input}
            isOptional
            keyboardType="numeric"
            maxLength={4}
            onChange={(code) => onChange({ kidClassCode: code })}
            value={kidClassCode ?? 0}
          />
        </View>
        {hasClassInfo && <Text style={styles.note}>{i18nKeys.DAYCARE_CLASS_CODE_INPUT_INFO}</Text>}
      </RowWrapper>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'column', alignItems: 'stretch', gap: 6 },
  field: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { width: 80 },
  input: { flex: 1 },
  note: { color: colors.text.tip1, fontSize: font.size.s, lineHeight: font.size.s * 1.6 },
});
