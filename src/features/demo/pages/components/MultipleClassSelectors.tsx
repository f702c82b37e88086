import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { MultipleSelectedCoc } from '@/components/selectors/ClassSelector';
import { MultipleClassSelector } from '@/components/selectors/MultipleClassSelector';
import type { CocItem } from '@/core/records/classes';
import { i18nKeys } from '@/i18n';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { sampleTheme } from '../../components/selectorSamples';

const filter = (list: readonly CocItem[]) =>
  list.filter(({ name }) => name.includes('2') || name.includes('申'));

export function MultipleClassSelectors() {
  const [selected, setSelected] = useState<MultipleSelectedCoc>();
  const shared = { selected, onSelectedChange: setSelected, chooseRowStyle: styles.row };
  return (
    <DemoPage title={i18nKeys.TITLE_CLASS_SELECTOR}>
      <DemoSection caption="multiple class selector" isFlush>
        <MultipleClassSelector {...shared} showResult />
      </DemoSection>
      <DemoSection caption="multiple class selector with theme" isFlush>
        <MultipleClassSelector {...shared} theme={sampleTheme} />
      </DemoSection>
      <DemoSection caption="数据源过滤" isFlush>
        <MultipleClassSelector {...shared} filterDataList={filter} />
      </DemoSection>
    </DemoPage>
  );
}

const styles = StyleSheet.create({ row: { height: 46 } });
