import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { getTooltipButtons, type TooltipProps, TourGuideProvider as Engine } from './engine';

const theme = { titleColor: colors.text.success };

function CustomTooltip(props: TooltipProps) {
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

const labels = {
  previous: i18nKeys.GUIDE_PREVIOUS,
  next: i18nKeys.GUIDE_NEXT,
  skip: i18nKeys.GUIDE_SKIP,
  finish: i18nKeys.GUIDE_DONE,
};

export const TourGuideProvider = ({ children }: PropsWithChildren) => (
  <Engine
    androidStatusBarVisible
    animationDuration={200}
    labels={labels}
    tooltipComponent={CustomTooltip}
  >
    {children}
  </Engine>
);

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
