import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { useCameraPermission } from '@/components/permissions';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { log } from '@/core/deviceReports';
import { photos } from '@/platform/photos';
import type { DevicePhoto } from '@/platform/photos/types';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const quality = 0.8;

export function ImageCropPickerDemo() {
  const { requestPermission } = useCameraPermission();
  const [picked, setPicked] = useState<DevicePhoto[]>([]);

  const take = () => photos.take({ quality }).then((photo) => setPicked([photo]), log);
  const choose = () =>
    photos.choose({ limit: 3, quality }).then((chosen) => setPicked(chosen.photos), log);
  return (
    <DemoPage title="Image Picker">
      <View style={styles.row}>
        <Button onPress={() => void requestPermission(() => void take())} title="take photo" />
        <Button onPress={() => void choose()} title="select photo" />
      </View>
      {picked.length > 0 && (
        <View style={styles.row}>
          {picked.map(({ path }) => (
            <Image key={path} resizeMode="cover" source={{ uri: path }} style={styles.photo} />
          ))}
        </View>
      )}
      <DemoSection>
        <Text style={styles.record}>{JSON.stringify(picked, null, 2)}</Text>
      </DemoSection>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  photo: { width: 200, height: 200 },
  record: { fontSize: font.size.s },
});
