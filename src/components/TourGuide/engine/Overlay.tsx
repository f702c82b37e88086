import { useImperativeHandle, useState, type Ref } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { sleep } from '@/common/async';
import { useTranslate } from '@/i18n';
import { GuideWindow } from './GuideWindow';
import { Mask } from './Mask';
import { getTooltipWidth, placeTooltip } from './places';
import { Tooltip } from './Tooltip';
import type { HighlightRect, OverlaySettings, TourGuideStep } from './types';
import { useGlide } from './useGlide';

export interface OverlayHandle {
  /** Answers when the highlight has arrived. */
  animateMove: (highlight: HighlightRect) => Promise<void>;
}

interface OverlayProps extends OverlaySettings {
  ref: Ref<OverlayHandle>;
  currentStep: TourGuideStep;
  isFirstStep: boolean;
  isLastStep: boolean;
  next: () => void;
  prev: () => void;
  stop: () => void;
}

const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};
const edges = { top, bottom };

/** Dims the screen but for one control, and explains it. */
export function Overlay({
  ref,
  currentStep,
  isFirstStep,
  isLastStep,
  next,
  prev,
  stop,
  labels,
  tooltipComponent: TooltipComponent = Tooltip,
  tooltipStyle,
  backdropColor = 'rgba(0, 0, 0, 0.6)',
  animationDuration = 400,
  maskOffset = 5,
  borderRadius = 0,
  androidStatusBarVisible = false,
  dismissOnPress = false,
}: OverlayProps) {
  const translate = useTranslate();
  const screen = useWindowDimensions();
  const [highlight, setHighlight] = useState<HighlightRect>();
  const [anchor, setAnchor] = useState<HighlightRect>();
  const [tooltipHeight, setTooltipHeight] = useState<number>();

  useImperativeHandle(ref, () => ({
    async animateMove(next) {
      setHighlight(next);
      setAnchor((last) => (currentStep.keepTooltipPosition && last) || next);
      await sleep(animationDuration);
    },
  }));

  const tooltip = { width: getTooltipWidth(screen), height: tooltipHeight ?? 0 };
  const hole = useGlide(highlight, animationDuration);
  const place = useGlide(
    anchor && tooltipHeight !== undefined
      ? placeTooltip(anchor, tooltip, screen, edges, currentStep.tooltipBottomOffset)
      : undefined,
    animationDuration,
  );

  return (
    <GuideWindow
      label={translate(currentStep.text)}
      isBehindStatusBar={androidStatusBarVisible}
      onClose={stop}
    >
      <Pressable
        accessible={false}
        focusable={false}
        onPress={dismissOnPress ? stop : undefined}
        style={StyleSheet.absoluteFill}
      >
        <Mask
          color={backdropColor}
          hole={hole}
          screen={screen}
          look={{ borderRadius, maskOffset, ...currentStep }}
        />
      </Pressable>
      <View
        onLayout={({ nativeEvent }) => setTooltipHeight(nativeEvent.layout.height)}
        style={[
          styles.tooltip,
          { width: tooltip.width, left: place?.left, top: place?.top },
          !place && styles.unplaced,
          tooltipStyle,
        ]}
      >
        <TooltipComponent
          currentStep={currentStep}
          isFirstStep={isFirstStep}
          isLastStep={isLastStep}
          handleNext={next}
          handlePrev={prev}
          handleStop={stop}
          labels={labels}
        />
      </View>
    </GuideWindow>
  );
}

const styles = StyleSheet.create({
  tooltip: { position: 'absolute' },
  // Measured, and already holding the focus.
  unplaced: { opacity: 0 },
});
