import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/components/BottomSheet';
import { ButtonPair, cancelTheme } from '@/components/Button';
import { Frozen } from '@/components/Frozen';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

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
      <ButtonPair
        cancelTheme={cancelTheme}
        disabled={disabled}
        loading={isLoading}
        onCancel={onClose}
        onOk={onOk}
        style={[styles.buttons, { paddingBottom: 10 + bottom }]}
      />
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
    paddingHorizontal: 16,
    paddingTop: 10,
    backgroundColor: colors.background.lightGrey,
  },
});
