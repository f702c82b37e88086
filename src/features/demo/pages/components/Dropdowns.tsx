import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Dropdown } from '@/components/Dropdown';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

const items = [
  { label: i18nKeys.QK_SELECT_ALL, value: 0, key: 'all' },
  { label: 'item1', value: 1, key: 'item1' },
  { label: 'item2', value: 2, key: 'item2' },
];

const actions = [
  { label: i18nKeys.QK_UPDATE, value: 'update', key: 'update' },
  { label: i18nKeys.QK_DELETE, value: 'delete', key: 'delete', textStyle: { color: 'red' } },
];

export function Dropdowns() {
  const [loaded, setLoaded] = useState<typeof items>([]);
  useEffect(() => {
    const timer = setTimeout(() => setLoaded(items));
    return () => clearTimeout(timer);
  }, []);

  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader title="dropdown is btn" rightComponent={<Dropdown data={items} />} />
      <ScreenHeader
        title="dropdown is icon"
        rightComponent={<Dropdown data={actions} type="icon" icon="more" showCheckIcon={false} />}
      />
      <ScreenHeader
        title="init selected index 1"
        rightComponent={<Dropdown data={items} initSelected={items[1]} />}
      />
      <ScreenHeader title="async load" rightComponent={<Dropdown data={loaded} />} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { gap: 10, backgroundColor: colors.background.secondary },
});
