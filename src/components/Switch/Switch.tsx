import { StyleSheet, View } from 'react-native';
import { componentStyle } from '@/components/tokens';
import { Toggle } from './Toggle';
import type { SwitchProps } from './types';

export function Switch({ theme, disabled = false, testID = 'Switch', ...props }: SwitchProps) {
  return (
    <View style={disabled && styles.disabled}>
      <Toggle
        disabled={disabled}
        testID={testID}
        theme={{ ...componentStyle.switch.default, ...theme }}
        {...props}
      />
    </View>
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.7 } });
