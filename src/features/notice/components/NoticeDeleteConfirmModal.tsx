import { StyleSheet, View } from 'react-native';
import { AlertModal } from '@/components/alerts';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface NoticeDeleteConfirmModalProps {
  isShowModal: boolean;
  setIsShowModal: (isShown: boolean) => void;
  onOk: () => void;
  loading: boolean;
}

/** The glyph stands in the room that they leave at the start of the line. */
const ROOM = '\u2000\u2000\u2000';

/** Asks before a notice disappears from the phones of its readers, too. */
export const NoticeDeleteConfirmModal = ({
  isShowModal,
  setIsShowModal,
  onOk,
  loading,
}: NoticeDeleteConfirmModalProps) => (
  <AlertModal
    bodyStyle={styles.body}
    containerStyle={styles.card}
    loading={loading}
    onOk={onOk}
    setShowModal={setIsShowModal}
    showModal={isShowModal}
    title={i18nKeys.QK_DELETE}
  >
    <Text style={styles.text}>{i18nKeys.NOTICE_DELETE_SENT_CONFIRM_PART1}</Text>
    <View>
      <Text prefix={ROOM} style={[styles.text, styles.warning]}>
        {i18nKeys.NOTICE_DELETE_SENT_CONFIRM_PART2}
      </Text>
      <Icon color="#fcaa23" name="zp-alert-circle-outline" size={16} style={styles.glyph} />
    </View>
  </AlertModal>
);

const styles = StyleSheet.create({
  card: { width: 300 },
  body: { gap: 8, paddingHorizontal: 8 },
  text: { lineHeight: font.size.m * 1.6 },
  warning: { color: colors.text.error },
  glyph: { position: 'absolute', top: 2, left: 0 },
});
