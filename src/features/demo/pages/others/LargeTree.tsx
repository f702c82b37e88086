import { useState } from 'react';
import { MultipleSelector } from '@/components/selectors/MultipleSelector';
import { DemoPage } from '../../components/DemoPage';

const items = Array.from({ length: 5000 }, (_, index) => ({
  id: index + 1,
  name: `項目 ${index + 1}`,
}));

/** What `npm run measure` ticks. */
export function LargeTree() {
  const [selected, setSelected] = useState<{ id: number }[]>(items);
  return (
    <DemoPage title="5,000 items">
      <MultipleSelector
        chooseRowLabel="5,000 items"
        dataList={items}
        selected={selected}
        onSelectedChange={setSelected}
      />
    </DemoPage>
  );
}
