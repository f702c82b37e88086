import { useState } from 'react';
import {
  WheelTimePicker,
  WheelTimePickerCore,
  WheelTimePickerModal,
} from '@/components/pickers/WheelTimePicker';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { timeFormat } from '@/core/texts';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const linkStyle = { color: colors.text.link };

export function WheelTimePickerDemo() {
  const [shared, setShared] = useState({ hour: 12, minute: 30 });
  const [turned, setTurned] = useState({ hour: 9, minute: 0 });
  const [isOpen, setIsOpen] = useState(false);
  return (
    <DemoPage title="WheelTimePicker 示例" isScrolling={false}>
      <DemoSection caption="WheelTimePicker 示例">
        <WheelTimePicker modalTitle="选择时间" onOk={setShared} value={shared} />
      </DemoSection>
      <DemoSection caption="WheelTimePickerCore 示例">
        <Text>{`当前时间: ${timeFormat(turned.hour, turned.minute)}`}</Text>
        <WheelTimePickerCore minuteStep={5} onChange={setTurned} time={turned} wheelWidth={80} />
      </DemoSection>
      <DemoSection caption="WheelTimePickerModal 示例">
        <Text accessibilityRole="link" onPress={() => setIsOpen(true)} style={linkStyle}>
          打开时间选择器
        </Text>
        <WheelTimePickerModal
          initialTime={shared}
          minuteStep={5}
          onCancel={() => setIsOpen(false)}
          onOk={(time) => {
            setIsOpen(false);
            setShared(time);
          }}
          title="选择时间"
          visible={isOpen}
        />
      </DemoSection>
    </DemoPage>
  );
}
