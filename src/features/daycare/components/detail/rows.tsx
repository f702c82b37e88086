import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { Chop } from '../Chop';
import { RowWrapper } from '../RowWrapper';

interface TextRowProps {
  /** A text key. */
  label: string;
  text?: string | null;
}

/** A long text below its name. */
export const VoiceInfo = ({ label, text }: TextRowProps) => (
  <RowWrapper isBelow label={label} value={text} />
);

/** A short text beside its name. */
export const ClassInfo = ({ label, text }: TextRowProps) => (
  <RowWrapper label={label} value={text} />
);

interface ChopInfoProps {
  label: string;
  name?: string | null;
  chopUrl?: string | null;
  isPrintChop?: number;
}

/** Who signs the record, and with which seal. */
export const ChopInfo = ({ label, name, chopUrl, isPrintChop }: ChopInfoProps) => (
  <RowWrapper label={label}>
    <View style={styles.signature}>
      <Text style={styles.name}>{name ?? ''}</Text>
      {!!isPrintChop && <Chop chopUrl={chopUrl} size={44} />}
    </View>
  </RowWrapper>
);

/** Ends the last card. */
export const DoneInfo = ({ label, isDone }: { label: string; isDone: boolean }) => (
  <RowWrapper label={label}>
    <Icon
      color={isDone ? colors.ui.primary : undefined}
      name={isDone ? 'zp-confirm1' : 'zp-confirm2'}
      size={font.size.xxl}
    />
  </RowWrapper>
);

const styles = StyleSheet.create({
  signature: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1, lineHeight: font.size.m * 1.6 },
});
