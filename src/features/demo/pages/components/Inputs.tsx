import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Input, type InputProps } from '@/components/Input';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { colors, componentStyle, font } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

interface Example extends InputProps {
  caption: string;
}

const plain: Example[] = [
  { caption: 'default:' },
  {
    caption: '多行文本框(建议用 TextArea 组件):',
    multiline: true,
    containerStyle: { height: 100 },
  },
  { caption: 'long text:', value: '你好'.repeat(25), onChangeText: undefined },
  {
    caption: 'default style templete:',
    placeholder: 'placeholder',
    theme: componentStyle.input.default,
  },
  {
    caption: 'custom style templete:',
    placeholder: 'placeholder',
    theme: {
      color: 'white',
      borderColor: '#377',
      backgroundColor: '#9cc',
      errorMsgColor: '#44ddcc',
      eyeIconColor: '#aca',
      placeholderTextColor: '#c99',
    },
    validators: [
      { type: 'custom', validator: async () => false, msg: `${'-'.repeat(34)}error msg` },
    ],
  },
];

const withRules: Example[] = [
  {
    caption: 'type 属性（圆角无边框）:',
    type: 'roundSolid',
    theme: { backgroundColor: '#caa' },
  },
  { caption: 'rule: require', validators: ['required'] },
  { caption: 'rule: email（数组，只写规则名）', validators: ['email'] },
  {
    caption: 'rule:（数组，简写和完整写法混用）',
    validators: [
      'required',
      {
        type: 'custom',
        validator: async (value) => /^[0-9]+$/.test(value),
        msg: 'custom required ',
      },
    ],
  },
  {
    caption: 'rule: string - minLength',
    validators: [{ type: 'textLength', min: 5, msg: 'minLength =5' }],
  },
  {
    caption: 'rule:（对象，规则数组在其中）',
    validators: { msg: 'msg', configs: ['required', 'email'] },
  },
];

const layoutRules: InputProps['validators'] = { msg: 'error', configs: ['numberLetter'] };
const required: InputProps['validators'] = ['required'];

export function Inputs() {
  const [text, setText] = useState('你好');
  const [isDisabled, setIsDisabled] = useState(false);
  const [count, setCount] = useState(0);
  const shared = { value: text, onChangeText: setText };
  const draw = ({ caption, ...props }: Example) => (
    <DemoSection key={caption} caption={caption} style={styles.field}>
      <Input {...shared} {...props} />
    </DemoSection>
  );

  return (
    <DemoPage title="Input">
      <DemoSection caption="布局 " style={styles.field}>
        <Text style={styles.note}>样式奇怪只是为了显示布局</Text>
        <Input
          {...shared}
          secureTextEntry
          validators={layoutRules}
          inputStyle={styles.text}
          inputContainerStyle={styles.row}
          containerStyle={styles.frame}
        />
      </DemoSection>
      {plain.map(draw)}
      <DemoSection caption="password:" style={styles.field}>
        <Input
          {...shared}
          disabled={isDisabled}
          returnKeyType="done"
          secureTextEntry
          textContentType="password"
        />
      </DemoSection>
      <DemoSection caption="loading:" style={styles.field}>
        <Switch accessibilityLabel="loading" value={isDisabled} onValueChange={setIsDisabled} />
        <Input {...shared} disabled={isDisabled} />
      </DemoSection>
      {withRules.map(draw)}
      <DemoSection caption={`onValidChanged: ${count}`} style={styles.field}>
        <Input
          {...shared}
          validators={required}
          onValidChanged={() => setCount((last) => last + 1)}
        />
      </DemoSection>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  // The message of a field hangs below its frame.
  field: { paddingBottom: 24 },
  note: { fontSize: font.size.xs, color: colors.text.fourth },
  text: { borderWidth: 2, borderColor: 'orange' },
  row: { borderWidth: 2, borderColor: 'blue' },
  frame: { borderWidth: 2, borderColor: 'red' },
});
