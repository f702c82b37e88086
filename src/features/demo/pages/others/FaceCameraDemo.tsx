import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { FaceCamera } from '@/features/teacherFace';
import { DemoPage } from '../../components/DemoPage';

export function FaceCameraDemo() {
  const [rate, setRate] = useState<number>();
  return (
    <DemoPage bodyStyle={styles.page} isScrolling={false} isWide title="FaceCamera">
      <FaceCamera containerStyle={styles.camera} lensType="front" onFps={setRate} />
      <Text style={styles.rate}>{`FPS:${rate?.toFixed(2) ?? ''}`}</Text>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  page: { padding: 0 },
  camera: { flex: 1 },
  rate: {
    position: 'absolute',
    top: 10,
    left: 10,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});
