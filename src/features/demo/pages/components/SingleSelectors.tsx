import { useState } from 'react';
import { useAlert } from '@/components/alerts';
import { SingleSelector } from '@/components/selectors/SingleSelector';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { SelectionEcho } from '../../components/SelectionEcho';
import { sampleItems, stackedRow } from '../../components/selectorSamples';

type Selection = { id: string } | (typeof sampleItems)[number];

export function SingleSelectors() {
  const [selected, setSelected] = useState<Selection>({ id: '1' });
  const alert = useAlert();
  const shared = {
    dataList: sampleItems,
    selected,
    onSelectedChange: setSelected,
    chooseRowStyle: stackedRow,
  };
  return (
    <DemoPage title="single selector">
      <SelectionEcho selection={selected} />
      <DemoSection isFlush>
        <SingleSelector {...shared} chooseRowLabel=" 仅用 id 来决定是否选中" />
        <SingleSelector
          {...shared}
          chooseRowLabel="自定义选择页面 title"
          modalTitle="custom title"
        />
        <SingleSelector {...shared} chooseRowLabel="加载状态样式" isLoading />
        <SingleSelector
          {...shared}
          chooseRowLabel="在选择页下拉刷新"
          onRefreshInModal={() => alert({ message: '选择页下拉刷新' })}
        />
      </DemoSection>
    </DemoPage>
  );
}
