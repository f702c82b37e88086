import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';

const routes = [
  { key: 'first', title: 'First', color: '#ff4081' },
  { key: 'second', title: 'Second', color: '#673ab7' },
  { key: 'third', title: 'Second', color: '#673ab7', badge: 23 },
];

export function TabViews() {
  const [index, setIndex] = useState(0);
  return (
    <SafeAreaView>
      <ScreenHeader title="TabViews" />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => <View style={{ flex: 1, backgroundColor: route.color }} />}
      />
    </SafeAreaView>
  );
}
