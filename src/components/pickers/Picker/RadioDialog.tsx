import { useLayoutEffect, useRef } from 'react';
import {
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type PressableProps,
  type ScrollViewInstance,
} from 'react-native';
import { Icon } from '@/components/Icon';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { PickerOption, PickerValue } from '../types';

interface RadioListProps<Value extends PickerValue> {
  options: readonly PickerOption<Value>[];
  /** The marked option; a tap on a row only moves the mark. */
  value?: Value;
  onChange: (value: Value) => void;
}

interface RadioDialogProps<Value extends PickerValue> extends RadioListProps<Value> {
  visible: boolean;
  onOk: () => void;
  onCancel: () => void;
}

const ROW_HEIGHT = 52;

function RadioList<Value extends PickerValue>({ options, value, onChange }: RadioListProps<Value>) {
  const list = useRef<ScrollViewInstance>(null);
  const firstRow = useRef(options.findIndex((option) => option.value === value));
  useLayoutEffect(() => {
    // The rows before it stay in sight, so that one sees that there are some.
    list.current?.scrollTo({ y: (firstRow.current - 1.5) * ROW_HEIGHT, animated: false });
  }, []);
  return (
    <ScrollView
      accessibilityRole="radiogroup"
      keyboardShouldPersistTaps="handled"
      ref={list}
      showsVerticalScrollIndicator={false}
      style={styles.list}
    >
      {options.map((option, index) => {
        const isMarked = option.value === value;
        return (
          <Pressable
            key={option.value}
            accessibilityLabel={option.label}
            accessibilityRole="radio"
            aria-checked={isMarked}
            onPress={() => onChange(option.value)}
            style={({ pressed }) => [
              styles.row,
              index > 0 && styles.rowBorder,
              pressed && styles.pressed,
            ]}
            testID={option.testID}
          >
            <Icon
              color={isMarked ? '#108069' : '#888'}
              name={isMarked ? 'zp-radio-button-on' : 'zp-radio-button-off'}
              size={22}
            />
            <Text
              numberOfLines={2}
              style={[
                styles.label,
                {
                  color: option.color ?? colors.text.secondary,
                  fontSize: option.style?.fontSize ?? font.size.l,
                },
              ]}
            >
              {option.label}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const TextButton = ({ title, onPress }: { title: string; onPress: PressableProps['onPress'] }) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={4}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={styles.buttonText}>{title}</Text>
  </Pressable>
);

export function RadioDialog<Value extends PickerValue>({
  visible,
  onOk,
  onCancel,
  ...props
}: RadioDialogProps<Value>) {
  return (
    <Overlay isVisible={visible} overlayStyle={styles.frame}>
      <View style={styles.box}>
        <RadioList {...props} />
        <View style={styles.buttons}>
          <TextButton onPress={onCancel} title={i18nKeys.QK_CANCEL} />
          <TextButton onPress={onOk} title="OK" />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '90%',
    maxWidth: 480,
    maxHeight: '90%',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 0,
    backgroundColor: 'transparent',
    elevation: 0,
    shadowOpacity: 0,
  },
  box: {
    width: '100%',
    maxHeight: '100%',
    paddingVertical: 10,
    borderRadius: 5,
    backgroundColor: colors.background.primary,
  },
  list: { flexGrow: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ROW_HEIGHT,
    marginHorizontal: 10,
    paddingHorizontal: 20,
    paddingVertical: 5,
  },
  rowBorder: { borderTopWidth: 1, borderTopColor: '#eee' },
  pressed: { opacity: 0.6 },
  label: { flex: 1, minWidth: 0, marginLeft: 10 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', paddingTop: 5 },
  button: {
    minWidth: 50,
    marginLeft: 5,
    marginRight: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
  buttonText: {
    fontSize: font.size.l,
    lineHeight: 24,
    fontWeight: font.weight.bold,
    color: colors.text.secondary,
    textAlign: 'center',
  },
});
