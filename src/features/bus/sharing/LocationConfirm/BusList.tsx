import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyListLegacy } from '@/components/EmptyList';
import { keyExtractor } from '@/components/List';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { BusTypeKeyEnum, SchoolBus } from '../../types';
import { BusListItem } from './BusListItem';
import { TitleRow } from './TitleRow';

interface BusListProps {
  selectedBusId?: number;
  direction: BusTypeKeyEnum;
  busList: SchoolBus[];
  locatingBusIdList: number[];
  onChangeSelectedBus: (busId: number) => void;
}

export const BusList = ({
  selectedBusId,
  direction,
  busList,
  locatingBusIdList,
  onChangeSelectedBus,
}: BusListProps) => (
  <View>
    <TitleRow title={i18nKeys.BUS_SELECT_LABEL} />
    <ScrollView accessibilityRole="radiogroup" style={styles.list}>
      {busList.map((bus, index) => (
        <View key={keyExtractor(index, bus.id)} style={index > 0 && styles.line}>
          <BusListItem
            bus={bus}
            direction={direction}
            locatingBusIdList={locatingBusIdList}
            onPress={onChangeSelectedBus}
            selectedBusId={selectedBusId}
          />
        </View>
      ))}
      {busList.length === 0 && <EmptyListLegacy height={HEIGHT} />}
    </ScrollView>
  </View>
);

const HEIGHT = 200;

const styles = StyleSheet.create({
  list: { height: HEIGHT, flexGrow: 0 },
  line: { borderTopWidth: 1, borderTopColor: colors.line.secondary },
});
