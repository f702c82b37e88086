import { Pressable, StyleSheet } from 'react-native';
import { FieldRow } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Failure, Loading } from '@/components/LoadState';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { useRefParentDetail } from '../../useContactBookDetail';
import { Card } from './Card';
import { Summary } from './Summary';

interface RefToParentProps {
  visible: boolean;
  kidId: number;
  /** "yyyy-MM-dd" */
  day: string;
  onClose: () => void;
}

/** What the parents wrote on the same day, beside the teachers' page. */
export function RefToParent({ visible, kidId, day, onClose }: RefToParentProps) {
  // Read while it is closed, too, so that it opens at once.
  const { loading, error, refetch, summaryItem, imageItem } = useRefParentDetail(kidId, day);
  if (!visible) return null;
  if (loading) return <Loading />;
  const close = <CloseGlyph onClose={onClose} />;
  // Not read is not the same as not written.
  if (error)
    return (
      <Card
        containerStyle={styles.card}
        title={i18nKeys.CONTACT_BOOK_TARGET_PARENT}
        titleRightElement={close}
      >
        <Failure error={error} onRetry={refetch} />
      </Card>
    );
  if (!summaryItem && !imageItem)
    return (
      <Card containerStyle={styles.card}>
        <FieldRow label={i18nKeys.CONTACT_BOOK_NO_PARENT_DATA}>{close}</FieldRow>
      </Card>
    );
  return (
    <Card
      containerStyle={styles.card}
      title={summaryItem?.name ?? i18nKeys.CONTACT_BOOK_TARGET_PARENT}
      titleRightElement={close}
    >
      <Summary imageItem={imageItem} summaryItem={summaryItem} />
    </Card>
  );
}

function CloseGlyph({ onClose }: { onClose: () => void }) {
  const translate = useTranslate();
  return (
    <Pressable
      accessibilityLabel={translate(i18nKeys.QK_CLOSE)}
      accessibilityRole="button"
      hitSlop={10}
      onPress={onClose}
      style={({ pressed }) => pressed && { opacity: 0.6 }}
    >
      <Icon color={colors.icon.primary} name="refuse" size={24} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ card: { backgroundColor: '#FFEEDD' } });
