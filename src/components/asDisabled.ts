/**
 * Tells that a pressable does nothing at present, where it is to keep the touch from what lies behind it.
 * In a browser a pressable writes its own `aria-disabled` over ours, and leaves the older name alone.
 */
export const asDisabled = (isDisabled: boolean) => ({
  'aria-disabled': isDisabled,
  accessibilityDisabled: isDisabled,
  tabIndex: isDisabled ? (-1 as const) : (0 as const),
});
