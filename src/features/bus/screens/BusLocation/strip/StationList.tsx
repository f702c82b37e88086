import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { colors } from '@/components/tokens';
import { useOrientationChange } from '@/core/hooks';
import { useLocationBusId } from '../../../sharing';
import { BusTypeKeyEnum, type StationWithArrivalTime } from '../../../types';
import { STATION_VIEW_WIDTH } from './sizes';
import { Station } from './Station';
import { StationMoveBar } from './StationMoveBar';

interface StationListProps {
  stationList: readonly StationWithArrivalTime[];
  station?: StationWithArrivalTime;
  locatingDirection?: BusTypeKeyEnum;
  mapReadied: boolean;
  onChangeStation: (station: StationWithArrivalTime) => void;
}

/** The road of the shared bus: the teacher says at which station it is. */
export function StationList({
  stationList,
  station,
  locatingDirection,
  mapReadied,
  onChangeStation,
}: StationListProps) {
  const { width } = useOrientationChange();
  const isShared = useLocationBusId() !== undefined;
  const road = useRef<ScrollViewInstance>(null);
  const current = stationList.findIndex(({ stationId }) => stationId === station?.stationId);
  useEffect(() => {
    const x = current * STATION_VIEW_WIDTH - ((width / 2) % STATION_VIEW_WIDTH) - 16;
    road.current?.scrollTo({ x, animated: true });
  }, [current, width]);

  const moveTo = (index: number) => {
    const next = stationList[index];
    if (next) onChangeStation(next);
  };
  return (
    <View style={styles.strip}>
      {isShared && (
        <StationMoveBar
          currentIndex={current}
          mapReadied={mapReadied}
          onMoveLeft={() => moveTo(current - 1)}
          onMoveRight={() => moveTo(current + 1)}
          stationCount={stationList.length}
        />
      )}
      <ScrollView
        ref={road}
        contentContainerStyle={styles.road}
        horizontal
        showsHorizontalScrollIndicator={false}
      >
        {stationList.map((item, index) => (
          <Station
            key={item.stationId}
            arriveTime={
              locatingDirection === BusTypeKeyEnum.GoSchool
                ? item.goSchoolArrivalTime
                : item.leaveSchoolArrivalTime
            }
            isSelected={index === current}
            onPress={() => onChangeStation(item)}
            stationName={item.stationName}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { backgroundColor: colors.background.primary },
  // A short road stands in the middle of a tablet.
  road: { flexGrow: 1, justifyContent: 'center' },
});
