import { useState, type ComponentType } from 'react';
import { type SelectedCoc, SingleClassSelector } from '@/components/selectors/ClassSelector';
import { DraftMomentFlatList, SendedMomentFlatList } from './MomentFlatList';

function OfClass({ List }: { List: ComponentType<{ selectedCoc: SelectedCoc }> }) {
  const [selectedCoc, setSelectedCoc] = useState<SelectedCoc>();
  return (
    <>
      <SingleClassSelector onOk={setSelectedCoc} />
      {selectedCoc && <List selectedCoc={selectedCoc} />}
    </>
  );
}

export const SendedList = () => <OfClass List={SendedMomentFlatList} />;
export const DraftList = () => <OfClass List={DraftMomentFlatList} />;
