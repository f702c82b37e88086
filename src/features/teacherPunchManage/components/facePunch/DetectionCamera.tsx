import type { RefObject } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { isIos } from '@/core/appInfo';
import { FaceCamera } from '@/features/teacherFace';
import { i18nKeys } from '@/i18n';
import type { DetectedFace, FaceCameraHandle } from '@/platform/faceCamera';

interface DetectionCameraProps {
  cameraRef: RefObject<FaceCameraHandle | null>;
  frame: ViewStyle;
  /** Nobody is registered with the face. */
  isUnknown: boolean;
  isBlurry: boolean;
  showBlur: () => void;
  recognize: (faces: DetectedFace[]) => void;
}

const sharpEnough = isIos ? 2 : 0.8;

export const DetectionCamera = ({
  cameraRef,
  frame,
  isUnknown,
  isBlurry,
  showBlur,
  recognize,
}: DetectionCameraProps) => (
  <View style={[frame, styles.camera]}>
    <FaceCamera
      blurryThreshold={sharpEnough}
      containerStyle={styles.fill}
      lensType="front"
      onBlurry={showBlur}
      onDetectionFaces={recognize}
      ref={cameraRef}
    />
    {(isUnknown || isBlurry) && (
      <View
        accessibilityLiveRegion="polite"
        style={[styles.banner, isUnknown ? styles.failure : styles.tip]}
      >
        <Text style={styles.message}>
          {isUnknown ? i18nKeys.TEACHER_PUNCH_FACT_DETECT_FAIL : i18nKeys.TEACHER_PUNCH_CAMERA_TIPS}
        </Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  camera: { borderRadius: 16 },
  fill: { width: '100%', height: '100%' },
  banner: { position: 'absolute', top: 0, width: '100%', padding: 12, opacity: 0.85 },
  failure: { backgroundColor: colors.ui.primaryRed },
  tip: { backgroundColor: colors.ui.orange },
  message: {
    color: colors.text.inverse,
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
    lineHeight: font.size.l * 1.4,
    textAlign: 'center',
  },
});
