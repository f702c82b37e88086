import { ProgressBar, type ProgressBarProps } from '@/components/ProgressBar';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const examples: (ProgressBarProps & { caption: string })[] = [
  { caption: '園のお知らせ-注文連絡', value: 0, total: 1 },
  { caption: '園のお知らせ-注文連絡', value: 1, total: 2, barHeight: 20 },
  { caption: '園のお知らせ-注文連絡', value: 99, total: 99 },
  { caption: '出欠管理-出席', value: 11, total: 12, showSummary: false },
  { caption: '出欠管理-出席-总数为0', value: 0, total: 0, showSummary: true },
  { caption: '業務ボード-未读-白色背景', value: 5, total: 10, showSummary: true, bgColor: 'white' },
  {
    caption: '業務ボード-未读-白色背景',
    value: 4,
    total: 10,
    showSummary: true,
    bgColor: 'white',
    color: '#fd7370',
    barContainerStyle: { borderWidth: 1, borderColor: '#fd7370' },
  },
];

export function ProgressBars() {
  return (
    <DemoPage title="ProgressBar">
      {examples.map(({ caption, ...props }, index) => (
        <DemoSection key={index} caption={caption}>
          <ProgressBar {...props} />
        </DemoSection>
      ))}
    </DemoPage>
  );
}
