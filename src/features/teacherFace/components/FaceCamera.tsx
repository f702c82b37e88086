import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { colors } from '@/components/tokens';
import { FaceCameraView, type FaceCameraViewProps } from '@/platform/faceCamera';

interface FaceCameraProps extends Omit<FaceCameraViewProps, 'onReady' | 'style'> {
  containerStyle?: StyleProp<ViewStyle>;
  cameraStyle?: StyleProp<ViewStyle>;
}

/** A camera that tells of the faces in its picture. */
export function FaceCamera({
  containerStyle,
  cameraStyle,
  onDetectionFaces,
  ...props
}: FaceCameraProps) {
  const [isReady, setIsReady] = useState(false);
  return (
    <View style={[styles.holder, containerStyle]}>
      <FaceCameraView
        {...props}
        onDetectionFaces={(faces) => faces.length > 0 && onDetectionFaces?.(faces)}
        onReady={setIsReady}
        style={[styles.camera, cameraStyle]}
      />
      {!isReady && (
        <ActivityIndicator color={colors.ui.primary} size="large" style={styles.spinner} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { alignItems: 'center', justifyContent: 'center' },
  camera: { width: '100%', height: '100%' },
  spinner: { position: 'absolute' },
});
