import type { TooltipProps } from './types';

/** The buttons of a step, in their order. */
export function getTooltipButtons({
  isFirstStep,
  isLastStep,
  handleNext,
  handlePrev,
  handleStop,
  labels = {},
}: TooltipProps) {
  const { skip = 'Skip', previous = 'Previous', next = 'Next', finish = 'Finish' } = labels;
  return [
    ...(isLastStep ? [] : [{ title: skip, onPress: handleStop }]),
    ...(isFirstStep ? [] : [{ title: previous, onPress: handlePrev }]),
    isLastStep ? { title: finish, onPress: handleStop } : { title: next, onPress: handleNext },
  ];
}
