import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { openWheels } from '../openWheels';
import { PickerButtons } from './PickerButtons';

export interface PickerDialogProps {
  title?: string;
  /** The caller's: the dialog never hides itself. */
  visible: boolean;
  onOk: () => void;
  onCancel: () => void;
  children?: ReactNode;
}

/** The card that all wheels share: a title, what is to be chosen, and the two buttons. */
export function PickerDialog({ title, visible, onOk, onCancel, children }: PickerDialogProps) {
  const [okPresses, setOkPresses] = useState(0);
  const confirm = useEffectEvent(onOk);
  useEffect(() => {
    if (okPresses > 0) confirm();
  }, [okPresses]);

  /** What lies under the band of a wheel that still turns counts, too: the owner has to hear of it first. */
  function settleAndConfirm() {
    for (const settle of openWheels) settle();
    setOkPresses((presses) => presses + 1);
  }
  return (
    <Overlay isVisible={visible} overlayStyle={styles.card}>
      <View style={styles.body}>
        {title ? (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        ) : null}
        {/* On a phone that lies on its side two pairs of wheels are higher than the screen. */}
        <ScrollView alwaysBounceVertical={false} style={styles.content}>
          {children}
        </ScrollView>
        <PickerButtons onCancel={onCancel} onOk={settleAndConfirm} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: '85%', maxWidth: 370, maxHeight: '100%', padding: 0 },
  body: { flexShrink: 1, padding: 16 },
  content: { flexGrow: 0, flexShrink: 1, marginBottom: 16 },
  title: {
    marginBottom: 10,
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
    color: colors.text.primary,
  },
});
