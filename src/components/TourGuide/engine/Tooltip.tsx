import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { getTooltipButtons } from './getTooltipButtons';
import type { TooltipProps } from './types';

/** For tours whose provider brings no tooltip of its own. */
export function Tooltip(props: TooltipProps) {
  return (
    <View style={styles.box}>
      <Text accessibilityLiveRegion="polite" style={styles.text}>
        {[props.currentStep.text]}
      </Text>
      <View style={styles.buttons}>
        {getTooltipButtons(props).map(({ name, title, onPress }) => (
          <Pressable key={name} accessibilityRole="button" onPress={onPress} style={styles.button}>
            <Text style={styles.title}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '80%',
    alignItems: 'center',
    alignSelf: 'center',
    paddingTop: 24,
    paddingBottom: 16,
    borderRadius: 16,
    backgroundColor: '#ffffffef',
  },
  text: { width: '80%', textAlign: 'center' },
  buttons: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    justifyContent: 'flex-end',
    marginTop: 10,
  },
  button: { padding: 10 },
  title: { color: '#27ae60' },
});
