import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { DemoSection } from '../components/DemoSection';

const grounds = new Map([
  ['true', '#afa'],
  ['success', '#afa'],
  ['false', 'pink'],
  ['error', 'pink'],
  ['loading', '#aaf'],
  ['idle', '#ccc'],
  ['undefined', '#ccc'],
]);

/** Every value so far, the oldest first; a new record is another value, whatever it holds. */
function useHistory<Value>(value: Value): Value[] {
  const [history, setHistory] = useState([value]);
  if (!Object.is(history.at(-1), value)) setHistory([...history, value]);
  return history;
}

function Tag({ value }: { value: unknown }) {
  const text = typeof value === 'string' ? value : String(JSON.stringify(value));
  return <Text style={[styles.tag, { backgroundColor: grounds.get(text) }]}>{text}</Text>;
}

interface FoldableProps {
  title: string;
  titleStyle?: object;
  children: ReactNode;
}

function Foldable({ title, titleStyle, children }: FoldableProps) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <View style={styles.header}>
        <Text style={titleStyle}>{title}</Text>
        <Icon
          accessibilityLabel={title}
          name={isOpen ? 'zt-open' : 'zt-close'}
          onPress={() => setIsOpen(!isOpen)}
          size={font.size.xxl + 5}
        />
      </View>
      {isOpen && children}
    </>
  );
}

/** A value that changes, with all that it has been. */
export function PropInfo({ propName, propValue }: { propName: string; propValue: unknown }) {
  const history = useHistory(propValue);
  return (
    <DemoSection>
      <Foldable title={propName} titleStyle={styles.name}>
        <View style={styles.rule} />
        <Text>当前值</Text>
        <Tag value={propValue} />
        <View style={styles.rule} />
        <Foldable title="变更历史">
          <View style={styles.history}>
            {history.map((value, index) => (
              <Tag key={index} value={value} />
            ))}
          </View>
        </Foldable>
      </Foldable>
    </DemoSection>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { fontWeight: font.weight.bold },
  rule: { height: 1, backgroundColor: colors.line.secondary },
  history: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderLeftWidth: 5,
    borderColor: colors.ui.primary,
    fontSize: font.size.s,
  },
});
