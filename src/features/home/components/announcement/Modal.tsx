import { ScrollView, StyleSheet, View } from 'react-native';
import { convertSimpleMarkdown } from '@/common/markdown';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Overlay } from '@/components/Overlay';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { Line } from './Line';

interface ModalProps {
  content: string;
  show: boolean;
  /** True when the announcement shall not show again today. */
  onClose: (isDoneForToday?: boolean) => void;
}

export const Modal = ({ content, show, onClose }: ModalProps) => (
  <Overlay isVisible={show} overlayStyle={styles.card}>
    <Icon name="zt-announcement" color={colors.text.primaryRed} size={font.size.xxl + 6} />
    <ScrollView showsVerticalScrollIndicator style={styles.body}>
      {convertSimpleMarkdown(content, ({ items }) => items).map((items, index) => (
        <Line key={index} items={items} style={styles.line} />
      ))}
    </ScrollView>
    <View style={styles.footer}>
      <Button
        type="outline"
        title={i18nKeys.QK_CANCEL}
        containerStyle={[styles.button, styles.cancel]}
        onPress={() => onClose()}
      />
      <Button
        title={i18nKeys.HOME_TS_ANNOUNCEMENT_NO_MORE_TIPS_TODAY}
        containerStyle={styles.button}
        onPress={() => onClose(true)}
      />
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  card: { width: '90%', maxWidth: 560, padding: 15 },
  body: { maxHeight: 300, paddingVertical: 15 },
  line: { lineHeight: font.size.m * 1.6 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', marginTop: 10 },
  button: { marginLeft: 10 },
  cancel: { backgroundColor: colors.background.grey },
});
