import { useState } from 'react';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';
import { colors } from '@/components/tokens';
import { DemoList } from '../components/DemoList';
import { componentsDemoPages, modulesDemoPages, othersDemoPages } from '../demoPages';

const routes = [
  { key: 'components', title: 'Components', pages: componentsDemoPages },
  { key: 'modules', title: 'Modules', pages: modulesDemoPages },
  { key: 'others', title: 'Others', pages: othersDemoPages },
];

export function DemoHome() {
  const [index, setIndex] = useState(0);
  return (
    <SafeAreaView style={{ backgroundColor: colors.background.secondary }}>
      <ScreenHeader title="Demo Home Page" />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => <DemoList config={route.pages} />}
      />
    </SafeAreaView>
  );
}
