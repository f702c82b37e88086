import { useState } from 'react';
import { DateInput, type DateInputProps } from '@/components/DateInput';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const examples: (DateInputProps & { caption: string })[] = [
  { caption: '不显示下三角', showDownIcon: false },
  { caption: 'styleType: clear', styleType: 'clear' },
  { caption: 'styleType: outline', styleType: 'outline' },
  { caption: 'styleType: roundSolid', styleType: 'roundSolid' },
];

export function DateInputs() {
  const [shared, setShared] = useState(() => new Date());
  const [second, setSecond] = useState<Date>();
  return (
    <DemoPage title="DatePicker">
      <DemoSection caption="默认">
        <DateInput value={shared} onValueChange={setShared} />
      </DemoSection>
      <DemoSection caption="placeholder">
        <DateInput placeholder="点击设置日期..." value={second} onValueChange={setSecond} />
      </DemoSection>
      {examples.map(({ caption, ...props }) => (
        <DemoSection key={caption} caption={caption}>
          <DateInput value={shared} onValueChange={setShared} {...props} />
        </DemoSection>
      ))}
    </DemoPage>
  );
}
