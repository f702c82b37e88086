import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { useCameraPermission } from '@/components/permissions';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { isTablet } from '@/core/appInfo';
import { mergeStyleSheet, PunchLargeFontSize, useResponsiveStyles } from '@/features/station';
import { useTeacherPunchSound } from '@/features/teacherPunch';
import { i18nKeys } from '@/i18n';
import { FacePunch } from '../facePunch/FacePunch';

/** Opens the camera that knows the staff's faces. */
export function FaceButton() {
  const playSound = useTeacherPunchSound();
  const { requestPermission } = useCameraPermission();
  const styles = useResponsiveStyles({ normal, large });
  const [isOpen, setIsOpen] = useState(false);

  function open() {
    playSound();
    void requestPermission(() => setIsOpen(true));
  }
  function close() {
    playSound();
    setIsOpen(false);
  }
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={open}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Icon color={colors.icon.inverse} name="zt-face-recognition" size={isTablet ? 78 : 56} />
        <Text style={styles.label}>{i18nKeys.TEACHER_PUNCH_MANAGE_PUNCH_METHOD_FACE}</Text>
      </Pressable>
      <FacePunch onClose={close} show={isOpen} />
    </>
  );
}

const normal = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: '100%',
    height: '100%',
    borderRadius: 16,
    backgroundColor: colors.background.primaryBlue,
  },
  pressed: { backgroundColor: colors.background.secondaryBlue },
  label: { color: colors.text.inverse, fontSize: font.size.l, fontWeight: font.weight.bold },
});
const large = mergeStyleSheet([normal, { label: { fontSize: PunchLargeFontSize.xxxl } }]);
