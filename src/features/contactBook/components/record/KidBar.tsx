import { StyleSheet, View } from 'react-native';
import { toLocal } from '@/common/dates';
import { KidAvatar } from '@/components/KidAvatar';
import { Text } from '@/components/Text';
import { colors, column, font } from '@/components/tokens';
import { useDateWithWeekStr } from '@/core/hooks';
import type { ContactBookKid } from '../../types';

interface KidBarProps {
  kid: ContactBookKid;
  /** "yyyy-MM-dd" */
  day: string;
  /** Without a ground and a line of its own. */
  transparent?: boolean;
}

/** Whose page of which day it is. */
export const KidBar = ({ kid, day, transparent = false }: KidBarProps) => (
  <View style={!transparent && styles.ground}>
    <View style={[column.page, styles.bar]}>
      <KidAvatar avatar={kid.avatar} gender={kid.gender} size={40} />
      <View style={styles.names}>
        {!!kid.furiGana && (
          <Text numberOfLines={1} style={styles.reading}>
            {kid.furiGana}
          </Text>
        )}
        <Text numberOfLines={1} variant="title">
          {kid.name}
        </Text>
      </View>
      <Text style={styles.day}>{useDateWithWeekStr(toLocal(day))}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  ground: {
    borderBottomWidth: 1,
    borderBottomColor: colors.line.primary,
    backgroundColor: colors.background.primary,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  names: { flex: 1, gap: 2 },
  reading: { color: colors.text.secondary, fontSize: font.size.xs },
  day: { color: colors.text.secondary },
});
