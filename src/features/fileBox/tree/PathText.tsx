import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/Text';
import { headCut } from './headCut';

interface PathTextProps {
  path: string;
  style?: StyleProp<TextStyle>;
}

/** A path on one line. Where it does not fit, its beginning goes: the folder at its end tells more. */
export const PathText = ({ path, style }: PathTextProps) => (
  <Text ellipsizeMode="head" numberOfLines={1} style={[style, headCut.style]}>
    {headCut.isolate(path)}
  </Text>
);
