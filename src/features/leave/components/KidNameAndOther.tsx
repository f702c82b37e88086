import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/Text';
import { formatBracketText } from '@/core/texts';

interface KidNameAndOtherProps {
  name: string;
  other: readonly (string | null | undefined)[];
  style?: StyleProp<TextStyle>;
}

/** "青木 そら（そらちゃん）", on one line. */
export const KidNameAndOther = ({ name, other, style }: KidNameAndOtherProps) => (
  <Text numberOfLines={1} style={style}>
    {name + other.map(formatBracketText).join('')}
  </Text>
);
