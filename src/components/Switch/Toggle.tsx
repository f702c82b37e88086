import { Switch } from 'react-native';
import type { ToggleProps } from './types';

export const Toggle = ({ theme, ...props }: ToggleProps) => (
  <Switch
    ios_backgroundColor={theme.trackOffColor}
    thumbColor={theme.thumbColor}
    trackColor={{ false: theme.trackOffColor, true: theme.trackOnColor }}
    {...props}
  />
);
