import { useState } from 'react';
import type { SelectedApplyCategory } from '@/core/store';
import { ApplyCategorySelector } from '@/features/apply';
import { i18nKeys } from '@/i18n';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { IdAndName } from '../../components/IdAndName';

export function ApplyCategorySelectors() {
  const [category, setCategory] = useState<SelectedApplyCategory>();
  return (
    <DemoPage title={i18nKeys.TITLE_APPLY_CATEGORY_SELECTOR}>
      <DemoSection caption="apply category selector" isFlush>
        <ApplyCategorySelector onOk={setCategory} />
      </DemoSection>
      <IdAndName item={category} />
    </DemoPage>
  );
}
