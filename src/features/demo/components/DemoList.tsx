import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { DemoPages } from '../demoPages';
import { useDemoNavigation } from '../useDemoNavigation';

export function DemoList({ config }: { config: DemoPages }) {
  const navigation = useDemoNavigation();
  // Plain sorting puts capitals before small letters, whatever the language.
  const names = Object.keys(config).toSorted();
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {names.map((name, index) => (
        <View key={name} style={styles.row}>
          <Text style={styles.number}>{`${index + 1}. `}</Text>
          <Text
            accessibilityRole="link"
            onPress={() => navigation.navigate(name)}
            style={styles.name}
          >
            {name}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  number: { width: 36, fontSize: font.size.l, color: colors.text.third, textAlign: 'right' },
  name: {
    paddingVertical: 12,
    paddingLeft: 8,
    fontSize: font.size.l,
    color: colors.text.link,
    textDecorationLine: 'underline',
  },
});
