import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';

interface PanelTitleProps {
  title: string;
  color: string;
  bgColor: string;
}

/** What kind of wish the day holds, in the colours of the calendar. */
export const PanelTitle = ({ title, color, bgColor }: PanelTitleProps) => (
  <View style={[styles.band, { backgroundColor: bgColor, borderColor: color }]}>
    <Text style={{ color }} variant="title">
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  band: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderLeftWidth: 6,
  },
});
