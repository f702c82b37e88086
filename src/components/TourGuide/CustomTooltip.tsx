import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import type { TooltipProps } from './engine';

const theme = { titleColor: colors.text.success };

export function CustomTooltip({
  currentStep,
  isFirstStep,
  isLastStep,
  handleNext,
  handlePrev,
  handleStop,
  labels,
}: TooltipProps) {
  const drawButton = (title: string, onPress: () => void) => (
    <Button type="clear" theme={theme} title={title} onPress={onPress} />
  );
  return (
    <View style={styles.box}>
      <Text accessibilityLiveRegion="polite" style={styles.text}>
        {currentStep.text}
      </Text>
      <View style={styles.buttons}>
        {!isLastStep && drawButton(labels?.skip ?? 'Skip', handleStop)}
        {!isFirstStep && drawButton(labels?.previous ?? 'Previous', handlePrev)}
        {isLastStep
          ? drawButton(labels?.finish ?? 'Finish', handleStop)
          : drawButton(labels?.next ?? 'Next', handleNext)}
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
