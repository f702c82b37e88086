import { useState } from 'react';
import { BusSelector } from '@/features/bus';
import { i18nKeys } from '@/i18n';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { IdAndName } from '../../components/IdAndName';

export function BusSelectors() {
  const [bus, setBus] = useState<{ id: number; name: string }>();
  return (
    <DemoPage title={i18nKeys.TITLE_BUS_SELECTOR}>
      <DemoSection caption="bus selector" isFlush>
        <BusSelector onOk={setBus} />
      </DemoSection>
      <IdAndName item={bus} />
    </DemoPage>
  );
}
