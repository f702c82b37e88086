import { useState } from 'react';
import { Button } from '@/components/Button';
import { DatePicker, type DatePickerProps } from '@/components/pickers/DatePicker';
import { Text } from '@/components/Text';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

function Example({ mode }: Pick<DatePickerProps, 'mode'>) {
  const [isShown, setIsShown] = useState(false);
  const [value, setValue] = useState(() => new Date());
  return (
    <DemoSection>
      <Button title={mode} onPress={() => setIsShown(true)} />
      <DatePicker
        initValue={value}
        mode={mode}
        onCancel={() => setIsShown(false)}
        onOk={(date) => {
          setIsShown(false);
          setValue(date);
        }}
        show={isShown}
      />
      <Text>{value.toString()}</Text>
    </DemoSection>
  );
}

export const DatePickers = () => (
  <DemoPage title="DatePicker" isScrolling={false}>
    <Example mode="time" />
    <Example mode="date" />
  </DemoPage>
);
