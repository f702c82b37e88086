import { useEffect, useRef, useState } from 'react';
import { useAlert } from '@/components/alerts';
import {
  MultipleSelector,
  type MultipleSelectorHandle,
} from '@/components/selectors/MultipleSelector';
import { Text } from '@/components/Text';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { SelectionEcho } from '../../components/SelectionEcho';
import { sampleItems, stackedRow } from '../../components/selectorSamples';

type Item = (typeof sampleItems)[number];

const startIds = ['1', '2', '10'].map((id) => ({ id }));

export function MultipleSelectors() {
  const [selected, setSelected] = useState<({ id: string } | Item)[]>(startIds);
  const [isAll, setIsAll] = useState(false);
  const second = useRef<MultipleSelectorHandle<Item>>(null);
  const alert = useAlert();
  useEffect(() => setIsAll(second.current?.isAllSelected() ?? false), [selected]);

  const shared = {
    dataList: sampleItems,
    selected,
    onSelectedChange: setSelected,
    chooseRowStyle: stackedRow,
  };
  return (
    <DemoPage title="multiple selector">
      <SelectionEcho selection={selected} />
      <DemoSection>
        <Text>{`是否全选:${isAll}`}</Text>
      </DemoSection>
      <DemoSection isFlush>
        <MultipleSelector
          {...shared}
          chooseRowLabel="初始选中项：id 为 1,2,10 的。 仅用 id 来决定是否选中"
        />
        <MultipleSelector
          {...shared}
          chooseRowLabel="自定义选择页面 title"
          modalTitle="custom title"
          ref={second}
        />
        <MultipleSelector {...shared} chooseRowLabel="显示选中结果" showResult />
        <MultipleSelector {...shared} chooseRowLabel="加载状态样式" isLoading />
        <MultipleSelector
          {...shared}
          chooseRowLabel="在选择页下拉刷新"
          onRefreshInModal={() => alert({ message: '选择页下拉刷新' })}
        />
      </DemoSection>
    </DemoPage>
  );
}
