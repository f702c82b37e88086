import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { bus } from '@/components/drawings/bus';
import { Icon } from '@/components/Icon';
import { MapView, type MapViewHandle, Marker, MarkerView } from '@/components/map';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { BUS_STATIONS } from '../../testers/busStations';
import { useFollowedPosition } from '../../testers/useFollowedPosition';

export function LocationsService() {
  const { width } = useWindowDimensions();
  const map = useRef<MapViewHandle>(null);
  const [minZoomLevel, setMinZoomLevel] = useState<number>();
  const fix = useFollowedPosition();

  const showBus = () => fix && map.current?.fitToCoordinates([fix], { isUserOperation: true });
  return (
    <DemoPage bodyStyle={styles.page} isWide title="使用定位插件定位">
      <Text style={styles.title}>Locations</Text>
      <DemoSection caption="位置信息">
        <Text>{`纬度(latitude): ${fix?.latitude ?? ''}`}</Text>
        <Text>{`经度(longitude): ${fix?.longitude ?? ''}`}</Text>
        {fix && <Text>{`获取时间: ${dateFormat(fix.time, 'yyyy-MM-dd HH:mm:ss')}`}</Text>}
      </DemoSection>
      <View style={[styles.frame, { width: width - 32, height: width }]}>
        {fix && (
          <MapView
            initialRegion={{ ...fix, latitudeDelta: 0, longitudeDelta: 0 }}
            maxZoomLevel={16}
            minZoomLevel={minZoomLevel}
            onMapReady={() => {
              setMinZoomLevel(12);
              showBus();
            }}
            ref={map}
            style={styles.map}
            toolbarEnabled={false}
          >
            <Marker coordinate={fix} description={BUS_STATIONS[0].name} name="BUS1" zIndex={2}>
              <bus.car height={50} width={50} />
            </Marker>
            {BUS_STATIONS.map(({ name, ...coordinate }) => (
              <Marker coordinate={coordinate} key={name} name={name} zIndex={2}>
                <MarkerView
                  label={name}
                  labelContainerStyle={styles.station}
                  labelStyle={styles.stationName}
                />
              </Marker>
            ))}
          </MapView>
        )}
        <Icon
          accessibilityLabel="BUS1"
          color={colors.ui.primary}
          name="zt-take-school-bus"
          onPress={showBus}
          size={45}
          style={styles.button}
        />
      </View>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16 },
  title: { fontWeight: font.weight.bold, textAlign: 'center' },
  frame: { borderWidth: 1, borderColor: colors.line.primary },
  map: { flex: 1 },
  button: { position: 'absolute', top: 8, right: 8 },
  station: {
    justifyContent: 'center',
    height: 26,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: 'rgba(253,215,199, 0.7)',
  },
  stationName: { fontSize: font.size.l, fontWeight: font.weight.bold, color: '#D55430' },
});
