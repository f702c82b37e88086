import { useState } from 'react';
import { SafeAreaView } from '@/components/SafeAreaView';
import { HeaderIcon, ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';
import { colors } from '@/components/tokens';
import { DemoList } from '../components/DemoList';
import { componentsDemoPages, modulesDemoPages, othersDemoPages } from '../demoPages';
import { useDemoNavigation } from '../useDemoNavigation';

const routes = [
  { key: 'components', title: 'Components', pages: componentsDemoPages },
  { key: 'modules', title: 'Modules', pages: modulesDemoPages },
  { key: 'others', title: 'Others', pages: othersDemoPages },
];

export function DemoHome() {
  const navigation = useDemoNavigation();
  const [index, setIndex] = useState(0);
  return (
    <SafeAreaView style={{ backgroundColor: colors.background.secondary }}>
      <ScreenHeader
        rightComponent={
          <HeaderIcon
            accessibilityLabel="More"
            name="zt-more"
            onPress={() => navigation.navigate('DemoMore')}
          />
        }
        title="Demo Home Page"
      />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => <DemoList config={route.pages} />}
      />
    </SafeAreaView>
  );
}
