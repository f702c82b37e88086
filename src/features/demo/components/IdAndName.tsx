import { Text } from '@/components/Text';
import { DemoSection } from './DemoSection';

/** What a selector has reported last. */
export const IdAndName = ({ item }: { item?: { id?: number | string; name?: string } }) => (
  <DemoSection>
    <Text prefix={`id: ${item?.id ?? ''}, name; `}>{item?.name}</Text>
  </DemoSection>
);
