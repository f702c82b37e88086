import { useState } from 'react';
import { WheelPicker, WheelPickerCore, WheelPickerModal } from '@/components/pickers/WheelPicker';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const options = [1, 2, 3, 4, 5].map((number) => ({
  label: `选项${number}`,
  value: String(number),
}));

const linkStyle = { color: colors.text.link };

export function WheelPickerDemo() {
  const [shared, setShared] = useState('1');
  const [turned, setTurned] = useState('1');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <DemoPage title="WheelPicker 示例" isScrolling={false}>
      <DemoSection caption="WheelPicker 示例">
        <WheelPicker modalTitle="请选择" onOk={setShared} options={options} value={shared} />
      </DemoSection>
      <DemoSection caption="WheelPickerCore 示例">
        <Text>{`当前选中: ${turned}`}</Text>
        <WheelPickerCore
          data={options}
          onValueChanged={({ item }) => setTurned(String(item.value))}
          value={turned}
          width="100%"
        />
      </DemoSection>
      <DemoSection caption="WheelPickerModal 示例">
        <Text accessibilityRole="link" onPress={() => setIsOpen(true)} style={linkStyle}>
          打开选择器
        </Text>
        <WheelPickerModal
          onCancel={() => setIsOpen(false)}
          onOk={({ value }) => {
            setIsOpen(false);
            setShared(value);
          }}
          options={options}
          title="请选择"
          value={shared}
          visible={isOpen}
        />
      </DemoSection>
    </DemoPage>
  );
}
