import { useState } from 'react';
import { CapsuleSelector } from '@/components/CapsuleSelector';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const items = Array.from({ length: 10 }, (_, index) => ({
  id: String(index),
  name: 'a'.repeat(1 + Math.floor(Math.random() * 20)) + index,
  memo: '=======',
}));

export function CapsuleSelectors() {
  const [selected, setSelected] = useState([{ id: '1' }, { id: '2' }, { id: '10' }]);
  return (
    <DemoPage title="胶囊选择器">
      <DemoSection>
        <CapsuleSelector dataList={items} selected={selected} onSelectedChange={setSelected} />
      </DemoSection>
    </DemoPage>
  );
}
