import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { HtmlView } from '@/features/files';
import { getCompactContent } from '../../taskText';

/** Paragraphs alone, as this app writes them. */
const PLAIN = /^(<p>[^<]*<\/p>)*$/;

/** The text of a task or a reply. A web page of its own is only made for what needs one. */
export const TaskText = ({ html }: { html: string }) =>
  PLAIN.test(html) ? (
    <Text selectable style={styles.text}>
      {getCompactContent(html)}
    </Text>
  ) : (
    <HtmlView html={html} isMultipleHtmlViewPage />
  );

const styles = StyleSheet.create({
  text: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
});
