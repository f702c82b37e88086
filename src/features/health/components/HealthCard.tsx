import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { KidAvatar } from '@/components/KidAvatar';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { formatKidCode } from '@/core/texts';
import type { HealthRow } from '../types';
import { SubtitleElement } from './SubtitleElement';

interface HealthCardProps {
  row: HealthRow;
  canGoLeaveDetail: boolean;
  showSwimPool: boolean;
}

/** How one kid is. */
export const HealthCard = ({ row, canGoLeaveDetail, showSwimPool }: HealthCardProps) => (
  <ListItem
    item={row}
    subtitleElement={row.id ? <SubtitleElement row={row} showSwimPool={showSwimPool} /> : null}
    titleElement={<ListTitleItem canGoLeaveDetail={canGoLeaveDetail} row={row} />}
  />
);

interface ListTitleItemProps {
  row: HealthRow;
  canGoLeaveDetail: boolean;
}

/** Who it is, and at the right what matters most. */
const ListTitleItem = (props: ListTitleItemProps) => (
  <View style={styles.line}>
    <ListTitleLeftItem row={props.row} />
    <ListTitleRightItem {...props} />
  </View>
);

const ListTitleLeftItem = ({ row }: { row: HealthRow }) => (
  <View style={styles.kid}>
    <KidAvatar avatar={row.avatar} gender={row.gender ?? undefined} size={20} />
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.name}>
        {row.name}
      </Text>
      <Text numberOfLines={1} variant="note">
        {(row.className ?? '') + formatKidCode(row.code, Boolean(row.className))}
      </Text>
    </View>
  </View>
);

function ListTitleRightItem({ row, canGoLeaveDetail }: ListTitleItemProps) {
  const navigation = useNavigation();
  const { temperature, temperatureColor, leaveId, leaveContentText } = row;
  const temperatureText = !!temperature && (
    <Text style={[styles.temperature, { color: temperatureColor }]}>
      {`${temperature.toFixed(1)}°C`}
    </Text>
  );
  const absence = !!leaveContentText && (
    <Text prefix="(" style={styles.absence} suffix=")">
      {leaveContentText}
    </Text>
  );
  if (!canGoLeaveDetail || !leaveId || !absence) {
    return (
      <View style={styles.state}>
        {temperatureText}
        {absence}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={12}
      onPress={() => navigation.navigate('leaveUpsert', { leaveId })}
      style={({ pressed }) => [styles.state, pressed && styles.pressed]}
    >
      {temperatureText}
      {absence}
      <Icon color={colors.icon.secondary} name="zt-details" size={font.size.l} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  kid: { flex: 1, flexDirection: 'row', gap: 8 },
  names: { flex: 1, gap: 2 },
  name: { fontSize: font.size.l, lineHeight: 20, fontWeight: font.weight.bold },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  temperature: { fontSize: font.size.l, lineHeight: 20, fontWeight: font.weight.bold },
  absence: { fontSize: font.size.l, lineHeight: 20 },
  pressed: { opacity: 0.5 },
});
