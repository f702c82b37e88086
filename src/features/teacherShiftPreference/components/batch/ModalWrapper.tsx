import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/components/BottomSheet';
import { Button, cancelTheme } from '@/components/Button';
import { Frozen } from '@/components/Frozen';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface ModalWrapperProps {
  visible: boolean;
  title: string;
  /** Nothing can be pressed meanwhile. */
  isLoading: boolean;
  /** Of OK only. */
  disabled: boolean;
  onClose: () => void;
  onOk: () => void;
  children?: ReactNode;
}

/** A sheet for more than a list, over the lower part of the screen. */
export function ModalWrapper({
  visible,
  title,
  isLoading,
  disabled,
  onClose,
  onOk,
  children,
}: ModalWrapperProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet height="70%" isVisible={visible} onClose={onClose}>
      <View style={styles.titleBar}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      <ScrollView contentContainerStyle={styles.content} style={styles.scroll}>
        <Frozen isFrozen={isLoading} style={styles.fields}>
          {children}
        </Frozen>
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: 10 + bottom }]}>
        <Button
          containerStyle={styles.button}
          disabled={isLoading}
          onPress={onClose}
          theme={cancelTheme}
          title={i18nKeys.QK_CANCEL}
        />
        <Button
          containerStyle={styles.button}
          disabled={disabled}
          loading={isLoading}
          onPress={onOk}
          title={i18nKeys.QK_OK}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  titleBar: {
    justifyContent: 'center',
    height: 50,
    paddingHorizontal: 16,
    backgroundColor: colors.background.primaryBlue,
  },
  title: {
    color: colors.text.inverse,
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
    textAlign: 'center',
  },
  scroll: { flex: 1 },
  content: { padding: 16 },
  fields: { gap: 12 },
  buttons: {
    flexDirection: 'row',
    gap: 16,
    paddingHorizontal: 16,
    paddingTop: 10,
    backgroundColor: colors.background.lightGrey,
  },
  button: { flex: 1, minHeight: 44 },
});
