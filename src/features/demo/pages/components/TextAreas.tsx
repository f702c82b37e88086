import { TextArea, type TextAreaProps } from '@/components/TextArea';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const getStrOfLine = (count: number) =>
  Array.from({ length: count }, (_, index) => count - 1 - index).join('\r\n');

const sample = getStrOfLine(7);

const examples: (TextAreaProps & { caption: string })[] = [
  { caption: "默认（ height = 'autoFit', minHeight = 80）" },
  { caption: "height = 'autoFit'", height: 'autoFit', defaultValue: sample },
  { caption: 'maxHeight = 100', maxHeight: 100, defaultValue: sample },
  { caption: 'minHeight = 100', minHeight: 100 },
  { caption: 'height = 100, 则不能自动调整高度', height: 100 },
];

export const TextAreas = () => (
  <DemoPage title="Input">
    {examples.map(({ caption, ...props }) => (
      <DemoSection key={caption} caption={caption}>
        <TextArea {...props} />
      </DemoSection>
    ))}
  </DemoPage>
);
