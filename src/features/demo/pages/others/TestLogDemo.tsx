import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Dropdown } from '@/components/Dropdown';
import { List } from '@/components/List';
import { Picker } from '@/components/pickers/Picker';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { clearTestLogs, getTestLogs } from '@/core/deviceReports';
import { LogItem } from '../../testers/LogItem';

interface Entry {
  id: string;
  content: string;
}

const RELOAD = { label: 'Reload', textStyle: { color: colors.text.success } };
const CLEAR = { label: 'Clear', textStyle: { color: colors.text.error } };
const actions = [RELOAD, CLEAR];

const readEntries = async (): Promise<Entry[]> =>
  (await getTestLogs()).map((content, index) => ({ id: String(index), content }));

/** The second word, without its brackets. */
const getTag = ({ content }: Entry) => content.split(' ')[1]?.slice(1, -1);

export function TestLogDemo() {
  const [entries, setEntries] = useState<Entry[]>([]);
  const [tag, setTag] = useState('');

  const load = () => readEntries().then(setEntries);
  useEffect(() => {
    void readEntries().then(setEntries);
  }, []);
  async function clear() {
    setEntries([]);
    await clearTestLogs();
  }

  const tags = new Set(entries.map(getTag).filter((found) => found !== undefined));
  const options = [
    { label: 'All', value: '' },
    ...Array.from(tags, (found) => ({ label: found, value: found })),
  ];
  // A tag may have gone with the lines that had it.
  const chosenTag = tags.has(tag) ? tag : '';
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader
        rightComponent={
          <Dropdown
            data={actions}
            icon="zt-more"
            onItemPress={(action) => void (action === CLEAR ? clear() : load())}
            showCheckIcon={false}
            type="icon"
          />
        }
        title="TestLog"
      />
      <Picker
        containerStyle={styles.picker}
        onOk={(chosen = '') => setTag(chosen)}
        options={options}
        selectedValue={chosenTag}
      />
      <List
        ListEmptyComponent={<Text style={styles.empty}>{'<Empty>'}</Text>}
        data={
          chosenTag ? entries.filter(({ content }) => content.includes(`[${chosenTag}]`)) : entries
        }
        keyExtractor={({ id }) => id}
        renderItem={({ item: { id, content } }) => <LogItem content={content} key={id} />}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  picker: { height: 40, paddingHorizontal: 10, backgroundColor: colors.background.primary },
  empty: { padding: 60, textAlign: 'center' },
});
