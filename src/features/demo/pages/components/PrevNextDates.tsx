import { useState } from 'react';
import { addMonth, addTime, getDateStrForUI, getWeek } from '@/common/dates';
import { PrevNextDate, type PrevNextDateProps } from '@/components/pickers/PrevNextDate';
import { useToday } from '@/core/hooks';
import { useTranslate } from '@/i18n';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

type Example = [caption: string, settings: Partial<PrevNextDateProps>];

function createExamples(now: Date): Example[] {
  return [
    ['date', {}],
    ['month', { mode: 'month' }],
    ['date with minDate = Today - 1', { minDate: addTime(now, -1) }],
    ['date with maxDate = Today + 1', { maxDate: addTime(now, 1) }],
    ['month with minDate = prevMonth', { mode: 'month', minDate: addMonth(now, -1) }],
    ['month with maxDate = nextMonth', { mode: 'month', maxDate: addMonth(now, 1) }],
  ];
}

export function PrevNextDates() {
  const translate = useTranslate();
  const today = useToday();
  const [selectedDate, setSelectedDate] = useState(today);
  const formatter = (date: Date) => `${getDateStrForUI(date)} ${translate(getWeek(date)?.nameKey)}`;
  const examples: Example[] = [
    ...createExamples(today),
    ['date with custom formatter', { formatter }],
  ];
  return (
    <DemoPage title="PrevNextDates" bodyStyle={{ gap: 10 }}>
      {examples.map(([caption, settings]) => (
        <DemoSection key={caption} caption={caption} isFlush>
          <PrevNextDate onDateChange={setSelectedDate} selectedDate={selectedDate} {...settings} />
        </DemoSection>
      ))}
    </DemoPage>
  );
}
