import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { safetyTrim } from '@/common/text';
import { afterPress } from '@/components/afterPress';
import { Button } from '@/components/Button';
import type { GlyphName } from '@/components/Icon';
import { Input, type InputHandle } from '@/components/Input';
import { i18nKeys } from '@/i18n';
import { keyboard } from '@/platform/keyboard';

export interface SearchBarProps {
  /** What the bar starts with; it keeps its own text afterwards. */
  value?: string;
  /** Called with the trimmed keyword once the user has finished typing. */
  onValueChange?: (keyword: string) => void;
  placeholder?: string;
  iconName?: GlyphName;
  iconSize?: number;
  disabled?: boolean;
  autoFocus?: boolean;
  showCancelButton?: boolean;
  onCancel?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  cancelButtonContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

export function SearchBar({
  value = '',
  onValueChange,
  placeholder = i18nKeys.DAYCARE_SEARCH_PLACEHOLDER,
  iconName = 'zt-search',
  iconSize = 22,
  disabled,
  autoFocus = false,
  showCancelButton = false,
  onCancel,
  containerStyle,
  inputContainerStyle,
  cancelButtonContainerStyle,
  inputStyle,
  iconStyle,
}: SearchBarProps) {
  const [text, setText] = useState(value);
  const input = useRef<InputHandle>(null);

  const commit = useEffectEvent(() => onValueChange?.(safetyTrim(text)));
  useEffect(() => keyboard.onHide(() => commit()), []);

  useEffect(() => {
    if (!autoFocus) return undefined;
    const timer = setTimeout(() => input.current?.focus(), 1);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  return (
    <View accessibilityRole="search" style={[styles.bar, containerStyle]}>
      <Input
        ref={input}
        containerStyle={[styles.frame, inputContainerStyle]}
        disabled={disabled}
        icon={iconName}
        iconSize={iconSize}
        iconStyle={[styles.icon, iconStyle]}
        inputStyle={[styles.text, inputStyle]}
        // With a keyboard on the desk nothing hides when the typing ends.
        onBlur={() => !keyboard.isVisible() && afterPress(() => onValueChange?.(safetyTrim(text)))}
        onChangeText={setText}
        placeholder={placeholder}
        returnKeyType="search"
        value={text}
      />
      {showCancelButton && (
        <Button
          containerStyle={cancelButtonContainerStyle}
          onPress={onCancel}
          title={i18nKeys.QK_CANCEL}
          type="clear"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  frame: {
    flex: 1,
    marginHorizontal: 0,
    paddingHorizontal: 5,
  },
  icon: { marginLeft: 5, marginRight: 6 },
  text: { paddingHorizontal: 0 },
});
