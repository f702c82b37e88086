import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { KeyboardAvoidingView } from '@/components/KeyboardAvoidingView';
import { CenterComponent, HeaderIcon, ScreenHeader } from '@/components/ScreenHeader';
import { colors, column } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

export interface FilterOverlayProps {
  title?: string;
  visible: boolean;
  onVisibleChange: (visible: boolean) => void;
  /** Applies the filter: called however the sheet is closed. */
  onClose: () => void;
  /** The sheet stays open. */
  onReset?: () => void;
  children?: ReactNode;
}

export function FilterOverlay({
  title = i18nKeys.QK_FILTER,
  visible,
  onVisibleChange,
  onClose,
  onReset,
  children,
}: FilterOverlayProps) {
  const translate = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const close = () => {
    onClose();
    onVisibleChange(false);
  };
  return (
    <BottomSheet height="80%" isVisible={visible} onClose={close}>
      <ScreenHeader
        containerStyle={styles.header}
        leftComponent={null}
        centerComponent={<CenterComponent text={title} style={styles.dark} />}
        rightComponent={
          <HeaderIcon
            accessibilityLabel={translate(i18nKeys.QK_CLOSE)}
            name="refuse"
            onPress={close}
            style={styles.dark}
          />
        }
      />
      <View style={styles.column}>
        <KeyboardAvoidingView style={styles.sections}>{children}</KeyboardAvoidingView>
        <View style={[styles.buttons, { marginBottom: 20 + bottom }]}>
          <Button
            containerStyle={[styles.button, styles.reset]}
            onPress={onReset}
            title={i18nKeys.QK_RESET}
            titleStyle={styles.resetTitle}
            type="clear"
          />
          <Button
            containerStyle={styles.button}
            onPress={close}
            title={i18nKeys.QK_BUTTON_SEARCH}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.background.transparent },
  dark: { color: '#111' },
  column: { ...column.page, flex: 1 },
  sections: { flex: 1 },
  buttons: {
    flexDirection: 'row',
    marginHorizontal: 20,
    marginTop: 10,
    borderRadius: 50,
    overflow: 'hidden',
  },
  button: { flex: 1, minHeight: 44, borderRadius: 0 },
  reset: { backgroundColor: colors.background.blueItem },
  resetTitle: { color: colors.text.primaryBlue },
});
