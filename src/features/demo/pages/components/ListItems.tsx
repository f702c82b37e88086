import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { ListItem, type ListItemProps } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const item = { id: 'ssdd' };
type Props = Omit<ListItemProps<typeof item>, 'item'>;

const styleColors = {
  itemWrapperStyle: '#dad',
  itemContainerStyle: 'red',
  contentStyle: 'blue',
  leftElementStyle: '#daa',
  rightElementStyle: '#daa',
  titleStyle: '#aad',
  subTitleStyle: '#aad',
};
type StyleName = keyof typeof styleColors;
const styleNames = Object.keys(styleColors) as StyleName[];

/** A border around each part of the card, in a colour of its own. */
function outline(borderColors: Record<StyleName, string>, extra = {}, highlighted?: StyleName) {
  const border = (name: StyleName) =>
    name === highlighted
      ? { borderWidth: 5, borderColor: 'red' }
      : { borderWidth: 2, borderColor: borderColors[name], ...extra };
  return Object.fromEntries(styleNames.map((name) => [name, border(name)]));
}

const parts: Props = {
  titleElement: 'title',
  subtitleElement: 'subTitle',
  leftElement: 'left',
  rightElement: 'right',
  capElement: <Text style={{ color: '#dad' }}>&apos;cap&apos;</Text>,
  headerElement: <Text style={{ color: '#ada' }}>&apos;header&apos;</Text>,
  footerElement: <Text style={{ color: '#ada' }}>&apos;footer&apos;</Text>,
};

const glyph = <Icon name="zt-details" />;

/** Every part of the card, drawn by a function that is given the part's name. */
const eachPart = (draw: (name: string) => React.ReactNode): Props => ({
  titleElement: () => draw('title'),
  subtitleElement: () => draw('subTitle'),
  capElement: () => draw('cap'),
  leftElement: () => draw('left'),
  rightElement: () => draw('right'),
  footerElement: () => draw('footer'),
  headerElement: () => draw('header'),
});

const repeats: Record<string, number> = {
  title: 7,
  subTitle: 2,
  cap: 7,
  left: 4,
  right: 4,
  footer: 13,
  header: 11,
};

const examples: (Props & { caption: string })[] = [
  { caption: '布局(加margin)', ...parts, ...outline(styleColors, { margin: 10 }) },
  {
    caption: 'element 是组件',
    titleElement: 'title',
    subtitleElement: 'subtitle',
    capElement: 'cap',
    leftElement: 'left',
    rightElement: glyph,
    footerElement: glyph,
    headerElement: glyph,
  },
  { caption: 'element 是返回文字的函数', ...eachPart((name) => name) },
  {
    caption: 'element 是返回文字的函数（长文字）',
    ...eachPart((name) => `${name}--${name.repeat(repeats[name] ?? 1)}`),
  },
  { caption: 'element 是返回组件的函数', ...eachPart(() => glyph) },
  {
    caption: '没有 element',
    ...outline({
      itemWrapperStyle: 'red',
      itemContainerStyle: 'orange',
      leftElementStyle: 'yellow',
      rightElementStyle: 'yellow',
      contentStyle: 'green',
      titleStyle: 'blue',
      subTitleStyle: 'blue',
    }),
  },
];

export function ListItems() {
  const [highlighted, setHighlighted] = useState<StyleName>('itemWrapperStyle');
  return (
    <DemoPage title="ListItem">
      <DemoSection caption="默认" style={styles.ground}>
        <ListItem item={item} />
      </DemoSection>
      <DemoSection caption="布局" style={styles.ground}>
        <Text>点击按钮查看样式对应的UI：</Text>
        <View style={styles.buttons}>
          {styleNames.map((name) => (
            <Button
              key={name}
              onPress={() => setHighlighted(name)}
              title={name}
              type={name === highlighted ? 'solid' : 'outline'}
            />
          ))}
        </View>
        <ListItem item={item} {...parts} {...outline(styleColors, {}, highlighted)} />
      </DemoSection>
      {examples.map(({ caption, ...props }) => (
        <DemoSection caption={caption} key={caption} style={styles.ground}>
          <ListItem item={item} {...props} />
        </DemoSection>
      ))}
      <DemoSection caption="leftElement 通过 item 的 icon 属性设置:" style={styles.ground}>
        <ListItem item={{ ...item, icon: 'zt-forwarding' }} />
      </DemoSection>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  // The item is a card of its own.
  ground: { paddingHorizontal: 0, paddingBottom: 0, backgroundColor: colors.background.secondary },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
