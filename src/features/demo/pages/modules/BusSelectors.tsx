import { useState } from 'react';
import { Text } from '@/components/Text';
import { BusSelector } from '@/features/bus';
import { i18nKeys } from '@/i18n';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

export function BusSelectors() {
  const [bus, setBus] = useState<{ id: number; name: string }>();
  return (
    <DemoPage title={i18nKeys.TITLE_BUS_SELECTOR}>
      <DemoSection caption="bus selector" isFlush>
        <BusSelector onOk={setBus} />
      </DemoSection>
      <DemoSection>
        <Text>{`id: ${bus?.id ?? ''}, name; ${bus?.name ?? ''}`}</Text>
      </DemoSection>
    </DemoPage>
  );
}
