import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { colors, shadow } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import type { ApplyDayRecord } from '../../types';
import { HeaderElement } from './HeaderElement';
import { TitleElement } from './TitleElement';

/** An item on its day; the whole card leads to its applicants. */
export function RecordItem({ record }: { record: ApplyDayRecord }) {
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigation.navigate('applyRecord', { recordId: record.id })}
      style={({ pressed }) => [styles.card, shadow, pressed && styles.pressed]}
    >
      <HeaderElement record={record} />
      <View style={styles.content}>
        <TitleElement record={record} />
        <Icon color={colors.icon.primary} name="zt-details" size={24} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: colors.background.primary },
  pressed: { opacity: 0.6 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 18,
    paddingRight: 12,
    paddingVertical: 12,
  },
});
