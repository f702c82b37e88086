import { useState } from 'react';
import type { SelectedApplyCategory } from '@/core/store';
import { ApplyCategorySelector } from '@/features/apply';
import { i18nKeys } from '@/i18n';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { SelectionEcho } from '../../components/SelectionEcho';
import { sampleTheme } from '../../components/selectorSamples';

export function ApplyCategorySelectors() {
  const [selected, setSelected] = useState<SelectedApplyCategory>();
  return (
    <DemoPage title={i18nKeys.TITLE_APPLY_CATEGORY_SELECTOR}>
      <SelectionEcho selection={selected} />
      <DemoSection isFlush>
        <ApplyCategorySelector onOk={setSelected} />
        <ApplyCategorySelector onOk={setSelected} theme={sampleTheme} />
      </DemoSection>
    </DemoPage>
  );
}
