import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';

interface PanelTitleProps {
  title: string;
  color: string;
  bgColor: string;
}

/** What kind of wish the day holds, in the colours of the calendar. */
export const PanelTitle = ({ title, color, bgColor }: PanelTitleProps) => (
  <View style={[styles.band, { backgroundColor: bgColor, borderColor: color }]}>
    <Text style={[styles.title, { color }]}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  band: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12, borderLeftWidth: 6 },
  title: { fontSize: font.size.l, fontWeight: font.weight.bold },
});
