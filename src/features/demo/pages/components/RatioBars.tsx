import { RatioBar, type RatioSegment } from '@/components/RatioBar';
import { font } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

type Part = [explain: string, ratio: number, color: string];

const toSegments = (...parts: Part[]): RatioSegment[] =>
  parts.map(([explain, ratio, color]) => ({ explain, ratio, color }));

const small = { fontSize: font.size.xs };

const examples = [
  {
    caption: '乗車予定',
    segments: toSegments(['のる', 11, '#40CEFF'], ['のらない', 3, '#F44040']),
  },
  {
    caption: '健康状態',
    segments: toSegments(
      ['37℃未満', 56, '#5AC372'],
      ['37℃〜', 10, '#FFAD57'],
      ['37.5℃〜', 35, '#FF7028'],
      ['検温なし', 135, '#999'],
    ),
  },
  {
    caption: '預かり保育--すべて',
    textStyle: small,
    segments: toSegments(
      ['申込中', 16, '#FFCE00'],
      ['承認', 56, '#40CEFF'],
      ['却下', 3, '#FF7171'],
      ['キャンセル', 0, '#ADADAD'],
    ),
  },
  {
    caption: '指導要録--すべて',
    textStyle: small,
    segments: toSegments(
      ['記入済', 0, '#40CEFF'],
      ['記入中', 1, '#FFCE00'],
      ['未記入', 312, '#FF7171'],
    ),
  },
];

export const RatioBars = () => (
  <DemoPage title="RadioBar">
    {examples.map(({ caption, ...props }) => (
      <DemoSection key={caption} caption={caption}>
        <RatioBar {...props} />
      </DemoSection>
    ))}
  </DemoPage>
);
