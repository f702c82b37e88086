import type { TooltipProps } from './types';

/** The buttons of a step, in their order. The last one keeps its name, and so the keyboard focus. */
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
    ...(isLastStep ? [] : [{ name: 'skip', title: skip, onPress: handleStop }]),
    ...(isFirstStep ? [] : [{ name: 'previous', title: previous, onPress: handlePrev }]),
    {
      name: 'next',
      ...(isLastStep
        ? { title: finish, onPress: handleStop }
        : { title: next, onPress: handleNext }),
    },
  ];
}
