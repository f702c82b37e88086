import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Input } from '@/components/Input';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { Chop } from '../Chop';
import { FieldSheet } from './FieldSheet';

/** Who signs, and with which seal. */
export interface Signature {
  name: string;
  chopUrl?: string | null;
  isPrintChop: boolean;
}

interface ChopFormProps {
  /** A text key. */
  label: string;
  maxLength: number;
  signature: Signature;
  findChop: (name: string) => string;
  onClose: () => void;
  onOk: (signature: Signature) => void;
}

/** Changes a signature of the record. */
export const ChopModal = ({ visible, ...form }: ChopFormProps & { visible: boolean }) => (
  <BottomSheet isVisible={visible} onClose={form.onClose}>
    <ChopForm {...form} />
  </BottomSheet>
);

function ChopForm({ label, maxLength, signature, findChop, onClose, onOk }: ChopFormProps) {
  const translate = useTranslate();
  // Until something is changed it follows what is known of the person, which may come late.
  const [changed, setChanged] = useState<Signature>();
  const current = changed ?? signature;
  const { name, chopUrl, isPrintChop } = current;
  return (
    <FieldSheet onClose={onClose} onOk={() => onOk(current)}>
      <View style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Input
          accessibilityLabel={translate(label)}
          containerStyle={styles.input}
          maxLength={maxLength}
          onChangeText={(typed) =>
            setChanged({ name: typed, chopUrl: findChop(typed), isPrintChop })
          }
          placeholder={i18nKeys.DAYCARE_INPUT_PLACEHOLDER}
          value={name}
        />
      </View>
      <View style={[styles.row, styles.spread]}>
        <Text style={styles.text}>{i18nKeys.DAYCARE_CHOP_PRINT}</Text>
        <Switch
          accessibilityLabel={translate(i18nKeys.DAYCARE_CHOP_PRINT)}
          onValueChange={(isOn) =>
            setChanged({
              name,
              chopUrl: isOn && name ? findChop(name) : chopUrl,
              isPrintChop: isOn,
            })
          }
          value={isPrintChop}
        />
      </View>
      {isPrintChop && (
        <View style={styles.preview}>
          <Chop chopUrl={chopUrl} size={100} />
        </View>
      )}
    </FieldSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  spread: { justifyContent: 'space-between', minHeight: 44 },
  label: { width: 80, color: colors.text.secondary },
  text: { flexShrink: 1, color: colors.text.secondary },
  input: { flex: 1 },
  preview: { alignItems: 'center', height: 100 },
});
