import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { crashReports } from '../crashReports';
import type { SvgPictureProps } from './types';

const report = (error: Error) => crashReports.log(`svg: ${String(error)}`);

export const SvgPicture = ({ svg, style, label }: SvgPictureProps) => (
  <View accessible accessibilityRole="image" accessibilityLabel={label} style={style}>
    <SvgXml xml={svg} width="100%" height="100%" onError={report} />
  </View>
);
