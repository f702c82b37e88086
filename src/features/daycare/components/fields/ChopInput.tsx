import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Input } from '@/components/Input';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { Chop } from '../Chop';
import { RowWrapper } from '../RowWrapper';
import type { Signature } from './ChopModal';

interface ChopInputProps {
  /** A text key. */
  label: string;
  maxLength: number;
  signature: Signature;
  findChop: (name: string) => string;
  /** Opens the seal. */
  onPress: () => void;
  onChange: (signature: Signature) => void;
}

/** Who signs; the seal goes with the name. */
export function ChopInput({
  label,
  maxLength,
  signature: { name, chopUrl, isPrintChop },
  findChop,
  onPress,
  onChange,
}: ChopInputProps) {
  const translate = useTranslate();
  return (
    <RowWrapper isBelow label={label}>
      <View style={styles.signature}>
        <Input
          containerStyle={styles.name}
          maxLength={maxLength}
          onChangeText={(typed) =>
            onChange({
              name: typed,
              chopUrl: isPrintChop ? findChop(typed) : chopUrl,
              isPrintChop,
            })
          }
          placeholder={i18nKeys.DAYCARE_INPUT_PLACEHOLDER}
          value={name}
        />
        <Pressable
          accessibilityLabel={`${translate(label)} ${translate(i18nKeys.DAYCARE_CHOP_PRINT)}`}
          accessibilityRole="button"
          onPress={onPress}
          style={({ pressed }) => [styles.chop, pressed && styles.pressed]}
        >
          <View style={!isPrintChop && styles.unused}>
            <Chop chopUrl={isPrintChop ? chopUrl : undefined} size={56} />
          </View>
          <View style={styles.corner} />
          <Icon color={colors.icon.inverse} name="zt-edit2" size={14} style={styles.pen} />
        </Pressable>
      </View>
    </RowWrapper>
  );
}

const styles = StyleSheet.create({
  signature: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  chop: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 70,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.background.secondary,
  },
  pressed: { opacity: 0.6 },
  unused: { opacity: 0.25 },
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderLeftWidth: 28,
    borderLeftColor: colors.background.transparent,
    borderBottomWidth: 28,
    borderBottomColor: colors.ui.primary,
  },
  pen: { position: 'absolute', right: 2, bottom: 2 },
});
