import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, cancelTheme } from '@/components/Button';
import { colors, font, Layout } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { FacePunchStep } from '../../types';
import { useCountDownTimer } from './useCountDownTimer';

interface FooterProps {
  step: FacePunchStep;
  onClose: () => void;
  /** For the next person, once a punch is done. */
  onBackToFaceDetect?: () => void;
}

const times = {
  [FacePunchStep.FaceDetect]: 30,
  [FacePunchStep.PunchTypeChoice]: 30,
  [FacePunchStep.PunchDone]: 10,
};

/** Closes the overlay by itself when nobody goes on. */
export function Footer({ step, onClose, onBackToFaceDetect }: FooterProps) {
  const translate = useTranslate();
  const { seconds, startTimer } = useCountDownTimer(onClose);
  useLayoutEffect(() => startTimer(times[step]), [step, startTimer]);

  const rest = seconds > 0 ? `（${seconds}${translate(i18nKeys.QK_SECOND)}）` : '';
  return (
    <View style={styles.bar}>
      {step === FacePunchStep.PunchDone && (
        <Button
          containerStyle={styles.button}
          onPress={onBackToFaceDetect}
          title={i18nKeys.TEACHER_PUNCH_MANAGE_BACK_FACE_DETECT}
          titleStyle={styles.title}
        />
      )}
      <Button
        containerStyle={styles.button}
        onPress={onClose}
        theme={cancelTheme}
        title={translate(i18nKeys.QK_CLOSE) + rest}
        titleStyle={styles.title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 4,
    height: 50,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: colors.line.secondary,
  },
  // Wider only for a longer text.
  button: {
    flexShrink: 1,
    minWidth: Layout.isSmallDevice ? 110 : 140,
    paddingHorizontal: 4,
    borderRadius: 4,
  },
  title: { fontSize: Layout.isSmallDevice ? font.size.s : font.size.m },
});
