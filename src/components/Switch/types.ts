import type { SwitchTheme } from '@/components/tokens';

export interface SwitchProps {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  theme?: Partial<SwitchTheme>;
  disabled?: boolean;
  /** What it switches. */
  accessibilityLabel?: string;
  testID?: string;
}

export interface ToggleProps extends SwitchProps {
  theme: SwitchTheme;
}
