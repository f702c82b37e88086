import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { glyphMap, Icon, type GlyphName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';

const names = Object.keys(glyphMap).filter((name): name is GlyphName => name in glyphMap);
const visibleColors = Object.values(colors.text).filter((color) => color !== 'white');
const pickColors = () =>
  names.map(() => visibleColors[Math.floor(Math.random() * visibleColors.length)]);

export function Icons() {
  const [chosen, setChosen] = useState({ name: '', colors: pickColors() });
  return (
    <DemoPage title="Icon" isScrolling={false}>
      <Text>Icon with random color</Text>
      <Text>{`current selected : ${chosen.name}`}</Text>
      <ScrollView contentContainerStyle={styles.grid}>
        {names.map((name, index) => (
          <Icon
            key={name}
            name={name}
            size={font.size.xxl + 5}
            color={chosen.colors[index]}
            accessibilityLabel={name}
            onPress={() => setChosen({ name, colors: pickColors() })}
          />
        ))}
      </ScrollView>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, paddingVertical: 8 },
});
