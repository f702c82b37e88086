import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { i18nKeys } from '@/i18n';
import { ProgressBar } from './ProgressBar';

export interface ProgressModalProps {
  show: boolean;
  setShow: (isShown: boolean) => void;
  percent: number;
  onCancel: () => void;
}

/** The progress of a long transfer, which only the button or the caller ends. */
export function ProgressModal({ show, setShow, percent, onCancel }: ProgressModalProps) {
  const cancel = () => {
    setShow(false);
    onCancel();
  };
  return (
    <Overlay isVisible={show} animationType="slide" transparent overlayStyle={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nKeys.QK_PROCESSING}
      </Text>
      <ProgressBar
        accessibilityLabel={i18nKeys.QK_PROCESSING}
        value={percent}
        total={100}
        showSummary={false}
        containerStyle={styles.bar}
      />
      <Button
        type="outline"
        title={i18nKeys.QK_CANCEL}
        onPress={cancel}
        containerStyle={styles.cancel}
      />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: 260, alignItems: 'center' },
  title: { marginBottom: 10 },
  bar: { width: '100%' },
  cancel: { marginTop: 10, alignSelf: 'flex-end' },
});
