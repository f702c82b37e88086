import type { ReactNode } from 'react';
import { Appearance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/Button';
import { Overlay } from '@/components/Overlay';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

export const isDarkAppearance = () => Appearance.getColorScheme() === 'dark';

interface BottomIOSViewProps {
  show: boolean;
  onOk: () => void;
  onCancel: () => void;
  children: ReactNode;
}

/** The sheet around a spinner, which itself follows the colours of the system. */
export function BottomIOSView({ show, onOk, onCancel, children }: BottomIOSViewProps) {
  const isDark = isDarkAppearance();
  const { bottom, left, right } = useSafeAreaInsets();
  const titleStyle = [styles.title, { color: isDark ? '#fff' : '#888' }];
  return (
    <Overlay isVisible={show} fullScreen transparent animationType="fade">
      <View style={styles.page}>
        <View
          style={{
            paddingBottom: bottom,
            // On its side, a phone's camera would cover a button.
            paddingLeft: left,
            paddingRight: right,
            backgroundColor: isDark ? '#222' : '#fff',
          }}
        >
          <View style={styles.buttons}>
            <Button
              type="clear"
              title={i18nKeys.QK_CANCEL}
              titleStyle={titleStyle}
              onPress={onCancel}
            />
            <Button type="clear" title={i18nKeys.QK_OK} titleStyle={titleStyle} onPress={onOk} />
          </View>
          {children}
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
  },
  title: { fontSize: font.size.l, fontWeight: font.weight.bold },
});
