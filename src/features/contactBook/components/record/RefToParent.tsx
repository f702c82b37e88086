import { StyleSheet } from 'react-native';
import { Loading } from '@/components/LoadState';
import { Text } from '@/components/Text';
import { i18nKeys } from '@/i18n';
import { useRefParentDetail } from '../../useContactBookDetail';
import { Card } from './Card';
import { CloseGlyph } from './CloseGlyph';
import { Row } from './Row';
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
  const { loading, summaryItem, imageItem } = useRefParentDetail(kidId, day);
  if (!visible) return null;
  if (loading) return <Loading />;
  const close = <CloseGlyph onClose={onClose} />;
  if (!summaryItem && !imageItem) {
    return (
      <Card containerStyle={styles.card}>
        <Row hideBorder>
          <Text>{i18nKeys.CONTACT_BOOK_NO_PARENT_DATA}</Text>
          {close}
        </Row>
      </Card>
    );
  }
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

const styles = StyleSheet.create({ card: { backgroundColor: '#FFEEDD' } });
