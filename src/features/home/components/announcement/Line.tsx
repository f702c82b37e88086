import type { MarkdownItem } from '@/common/markdown';
import { Link, Text, type TextProps } from '@/components/Text';

interface LineProps extends Pick<TextProps, 'style'> {
  items: readonly MarkdownItem[];
}

/** The texts and links of an announcement, one behind the other. */
export const Line = ({ items, style }: LineProps) => (
  <Text style={style}>
    {items.map((item, index) =>
      item.type === 'link' ? (
        <Link key={index} href={item.link} style={style}>
          {item.title}
        </Link>
      ) : (
        item.text
      ),
    )}
  </Text>
);
