import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import {
  SingleClassSelector,
  type SelectedCoc,
  type SingleClassSelectorHandle,
} from '@/components/selectors/ClassSelector';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import type { CocItem } from '@/core/records/classes';
import { useHomeUnhandledDataCountQuery } from '@/core/unread';
import { i18nKeys } from '@/i18n';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { sampleTheme } from '../../components/selectorSamples';

const filter = (list: readonly CocItem[]) =>
  list.filter(({ type, name }) => name.includes(type === 'class' ? '2' : '申'));

function useCocBadge() {
  const { cocCount } = useHomeUnhandledDataCountQuery();
  const toMap = (entries: { id: number; leaveCount: number }[] = []) =>
    Object.fromEntries(entries.map(({ id, leaveCount }) => [id, leaveCount]));
  return {
    total: cocCount?.all.leaveCount,
    classBadgeMap: toMap(cocCount?.classes),
    clubBadgeMap: toMap(cocCount?.clubs),
  };
}

const describe = ({ id, name }: { id: number; name: string }) => `id:${id} name:${name}`;

function getResults(selected?: SelectedCoc) {
  const results: { classes: string[]; clubs: string[] } = { classes: [], clubs: [] };
  if (selected?.type === 'all') {
    results.classes = selected.classes.map(describe);
    results.clubs = selected.clubs.map(describe);
  } else if (selected?.type === 'class') {
    results.classes = [`${describe(selected)} gradeName: ${selected.class.grade?.name ?? ''}`];
  } else if (selected?.type === 'club') {
    const courseType = selected.club.courseType?.name ?? '';
    results.clubs = [`${describe(selected)} courseTypeName: ${courseType}`];
  }
  return results;
}

const Boxes = ({ texts }: { texts: string[] }) => (
  <View style={styles.boxes}>
    {texts.map((text) => (
      <Text key={text} style={styles.box}>
        {text}
      </Text>
    ))}
  </View>
);

export function SingleClassSelectors() {
  const [selected, setSelected] = useState<SelectedCoc>();
  const selector = useRef<SingleClassSelectorHandle>(null);
  const shared = { initCoc: selected, onOk: setSelected, cocBadge: useCocBadge() };
  const { classes, clubs } = getResults(selected);
  return (
    <DemoPage title={i18nKeys.TITLE_CLASS_SELECTOR}>
      <Text style={styles.title}>single class selector</Text>
      <DemoSection caption="默认形式选择器" isFlush>
        <SingleClassSelector {...shared} />
      </DemoSection>
      <DemoSection caption="点击显示班级选择器" isFlush>
        <Button
          containerStyle={styles.button}
          onPress={() => selector.current?.show()}
          title="Click"
        />
        <SingleClassSelector {...shared} ref={selector} />
      </DemoSection>
      <DemoSection>
        <Text>选择结果:『普通班』</Text>
        <Boxes texts={classes} />
        <Text>选择结果:『兴趣班』</Text>
        <Boxes texts={clubs} />
      </DemoSection>
      <DemoSection caption="设置主题的班级选择器" isFlush>
        <SingleClassSelector {...shared} theme={sampleTheme} />
      </DemoSection>
      <DemoSection caption="数据源过滤" isFlush>
        <SingleClassSelector filterDataList={filter} />
      </DemoSection>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  button: { margin: 12, marginBottom: 4 },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  box: { padding: 5, borderWidth: 1, borderColor: colors.line.primary },
});
