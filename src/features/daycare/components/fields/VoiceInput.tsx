import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import type { InputHandle } from '@/components/Input';
import { TextArea, WordCountIndicator } from '@/components/TextArea';
import { useSelector } from '@/core/store';
import { i18nKeys, useTranslate } from '@/i18n';
import { RowWrapper } from '../RowWrapper';

interface VoiceInputProps {
  /** A text key. */
  label: string;
  text?: string | null;
  /** A longer text can be typed, but not saved. */
  maxLength: number;
  buttonTitle?: string;
  /** A text is on its way that takes the place of this one. */
  isReading?: boolean;
  onBtnPress: () => void;
  onChangeText: (text: string) => void;
  /** Tells where the caret stands. */
  onChangeInsertIndex?: (index: number) => void;
}

/** One of the long texts, with a button that brings ready ones. It rests while somebody dictates. */
export function VoiceInput({
  label,
  text,
  maxLength,
  buttonTitle = i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_DETAIL_REFERENCE,
  isReading = false,
  onBtnPress,
  onChangeText,
  onChangeInsertIndex,
}: VoiceInputProps) {
  const translate = useTranslate();
  const isRecognizing = useSelector(({ voice }) => voice.recognizing);
  const input = useRef<InputHandle>(null);
  useEffect(() => {
    if (isRecognizing && input.current?.isFocused()) input.current.blur();
  }, [isRecognizing]);
  const value = text ?? '';
  return (
    <RowWrapper
      headerRight={
        <Button
          accessibilityLabel={`${translate(label)} ${translate(buttonTitle)}`}
          containerStyle={styles.button}
          loading={isReading}
          onPress={onBtnPress}
          title={buttonTitle}
          type="outline"
        />
      }
      label={label}
    >
      <TextArea
        ref={input}
        accessibilityLabel={translate(label)}
        disabled={isReading}
        hasBorder={false}
        inputStyle={styles.text}
        minHeight={60}
        onChangeText={(typed) => {
          if (!isRecognizing) onChangeText(typed);
        }}
        onSelectionChange={({ nativeEvent }) => {
          if (!isRecognizing) onChangeInsertIndex?.(nativeEvent.selection.end);
        }}
        placeholder={i18nKeys.DAYCARE_INPUT_PLACEHOLDER}
        scrollEnabled={false}
        value={value}
      />
      <WordCountIndicator current={value.length} max={maxLength} />
    </RowWrapper>
  );
}

const styles = StyleSheet.create({
  button: { flexShrink: 0, height: 32, minHeight: 32 },
  text: { paddingHorizontal: 0, paddingVertical: 4 },
});
