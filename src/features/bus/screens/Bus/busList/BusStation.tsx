import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { padZeroStart } from '@/core/texts';
import type { ByBusGroup } from '../../../byBusGroups';
import type { BusTypeKeyEnum } from '../../../types';
import { BusStationKidItem } from './BusStationKidItem';

interface BusStationProps {
  haveLeavePermission: boolean;
  busType: BusTypeKeyEnum;
  groupDto: ByBusGroup;
  onToggle: () => void;
}

/** A stop with its kids, which a press hides and shows again. */
export function BusStation({
  haveLeavePermission,
  busType,
  groupDto: { station, kids, fold },
  onToggle,
}: BusStationProps) {
  const code = station.code ? padZeroStart(station.code) : '';
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={!fold}
        onPress={onToggle}
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <Text
          numberOfLines={1}
          style={styles.name}
          variant="title"
        >{`${code} ${station.stationName ?? ''}`}</Text>
        <Icon name={fold ? 'zt-details' : 'zt-open'} size={font.size.l} />
      </Pressable>
      {!fold && (
        <View style={styles.kids}>
          {kids.map((kid) => (
            <BusStationKidItem
              key={kid.kidId}
              busType={busType}
              haveLeavePermission={haveLeavePermission}
              kid={kid}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 4,
  },
  pressed: { opacity: 0.5 },
  name: { flexShrink: 1 },
  kids: { gap: 10 },
});
