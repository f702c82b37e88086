import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { getTooltipButtons, type TooltipProps } from './engine';

const theme = { titleColor: colors.text.success };

export function CustomTooltip(props: TooltipProps) {
  return (
    <View style={styles.box}>
      <Text accessibilityLiveRegion="polite" style={styles.text}>
        {props.currentStep.text}
      </Text>
      <View style={styles.buttons}>
        {getTooltipButtons(props).map(({ name, ...button }) => (
          <Button key={name} type="clear" theme={theme} {...button} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingTop: 24,
    paddingBottom: 10,
    paddingHorizontal: 16,
    borderRadius: 5,
    backgroundColor: colors.background.primary,
  },
  text: { width: '80%', color: colors.text.primary },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 10 },
});
