import { Freeze } from 'react-freeze';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/tokens';
import type { ScenesState } from './types';

export const TabScene = ({ routes, index, tabContentMap, sceneKeys }: ScenesState) => (
  <View style={styles.scenes}>
    {routes.map(({ key }, at) => {
      const Scene = tabContentMap[key];
      return (
        // A key further in would wait until the scene is active again, and its listeners run on.
        <Freeze key={`${key}_${sceneKeys?.[key] ?? ''}`} freeze={at !== index}>
          <View style={styles.scene}>{Scene && <Scene isActiveTab={at === index} />}</View>
        </Freeze>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  scenes: { flex: 1, backgroundColor: colors.background.secondary },
  scene: { flex: 1 },
});
