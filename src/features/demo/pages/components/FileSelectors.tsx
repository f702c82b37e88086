import { useState } from 'react';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';
import { Common } from '../../fileSelectors/Common';
import { TransferDemo } from '../../fileSelectors/TransferDemo';

const routes = [
  { key: 'Common', title: 'Common', Scene: Common },
  { key: 'TransferDemo', title: 'TransferDemo', Scene: TransferDemo },
];

export function FileSelectors() {
  const [index, setIndex] = useState(0);
  return (
    <SafeAreaView>
      <ScreenHeader title="FileSelectors" />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route: { Scene } }) => <Scene />}
      />
    </SafeAreaView>
  );
}
