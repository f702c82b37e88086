import { useState } from 'react';
import { Button } from '@/components/Button';
import { DatePicker } from '@/components/pickers/DatePicker';
import { Text } from '@/components/Text';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

function Example({ mode }: { mode: 'date' | 'time' }) {
  const [isShown, setIsShown] = useState(false);
  const [date, setDate] = useState(() => new Date());
  return (
    <DemoSection>
      <Button title={mode} onPress={() => setIsShown(true)} />
      <DatePicker
        initValue={date}
        mode={mode}
        onCancel={() => setIsShown(false)}
        onOk={(chosen) => {
          setIsShown(false);
          setDate(chosen);
        }}
        show={isShown}
      />
      <Text>{String(date)}</Text>
    </DemoSection>
  );
}

export function DatePickers() {
  return (
    <DemoPage title="DatePicker" isScrolling={false}>
      <Example mode="time" />
      <Example mode="date" />
    </DemoPage>
  );
}
