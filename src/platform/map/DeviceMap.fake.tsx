import { useEffect, useImperativeHandle } from 'react';
import { View } from 'react-native';
import { offerControls } from '../controls';
import { markers } from './DeviceMarker.fake';
import type { DeviceMapProps, MapControls } from './types';

let shown: DeviceMapProps | undefined;
let moves: ReturnType<MapControls['moves']> = [];

/** A map that stays where it is until a test moves it. */
export function DeviceMap(props: DeviceMapProps) {
  useImperativeHandle(props.ref, () => ({
    showRegion: (region, duration) => {
      moves.push({ region, duration });
    },
  }));
  useEffect(() => {
    shown = props;
  }, [props]);
  useEffect(() => {
    moves = [];
  }, []);
  return <View style={props.style}>{props.children}</View>;
}

offerControls('map', {
  props() {
    if (!shown) throw new Error('No map shows.');
    return shown;
  },
  moves: () => moves,
  markers: () => [...markers],
});
