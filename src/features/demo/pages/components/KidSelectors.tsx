import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KidSelector } from '@/components/selectors/KidSelector';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import type { CocKid } from '@/core/records/classes';
import { i18nKeys } from '@/i18n';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const theme = {
  color: 'blue',
  labelColor: 'blue',
  borderColor: '#5e7c85',
  backgroundColor: '#90d7ec',
  selectedBackgroundColor: '#009ad6',
  unSelectedIconColor: 'green',
  selectedIconColor: 'yellow',
  dropDownIconColor: 'blue',
  searchIconColor: 'blue',
  placeholderTextColor: 'blue',
  innerResultColor: 'blue',
  innerResultIconColor: 'blue',
  innerResultCapsuleColor: 'red',
};

export function KidSelectors() {
  const [required, setRequired] = useState(false);
  const [kids, setKids] = useState<CocKid[]>([]);
  const [kid, setKid] = useState<CocKid>();
  const several = { selected: kids, onSelectedChange: setKids, showResult: true };
  return (
    <DemoPage title={i18nKeys.TITLE_KID_SELECTOR}>
      <Text>kids selector</Text>
      <DemoSection style={styles.switch}>
        <Text>必选</Text>
        <Switch accessibilityLabel="必选" onValueChange={setRequired} value={required} />
      </DemoSection>
      <DemoSection caption="多选（选中具体项后点击Ok确认选中结果）" isFlush>
        <KidSelector {...several} chooseRowStyle={styles.row} required={required} />
      </DemoSection>
      <DemoSection caption="单选 (点击某项，会选中该项并退出选择器)" isFlush>
        <KidSelector
          chooseRowStyle={styles.row}
          onSelectedChange={setKid}
          required={required}
          selected={kid}
          showResult
          singleSelect
        />
      </DemoSection>
      <DemoSection caption="kids selector theme demo" isFlush>
        <KidSelector {...several} chooseRowStyle={styles.row} theme={theme} />
      </DemoSection>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  switch: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  row: { height: 46 },
});
