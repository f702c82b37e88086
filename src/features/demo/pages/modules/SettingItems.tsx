import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { SettingItem, type SettingItemProps } from '@/features/user';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const texts: SettingItemProps = {
  leftElement: 'left',
  rightElement: 'right',
  titleElement: 'title',
  subTitleElement: 'subTitle',
};

const outline = (borderColor: string, margin = 0) => ({ borderWidth: 2, borderColor, margin });

/** A border around each area of the row. */
const outlined = (margin = 0): SettingItemProps => ({
  ...texts,
  containerStyle: outline('red', margin),
  contentStyle: outline('blue', margin),
  leftElementStyle: outline('#daa', margin),
  rightElementStyle: outline('#daa', margin),
  titleElementStyle: outline('red', margin),
  subTitleElementStyle: outline('red', margin),
});

const examples: (SettingItemProps & { caption: string })[] = [
  { caption: '默认' },
  { caption: '布局', ...outlined() },
  { caption: '布局(加margin)', ...outlined(10) },
  { caption: 'rightElement 是组件', ...texts, rightElement: <Icon name="zt-details" /> },
  {
    caption: 'element 为空',
    leftElementStyle: outline('yellow'),
    rightElementStyle: outline('yellow'),
    contentStyle: outline('green'),
  },
  { caption: 'rightIcon:', rightIcon: 'zt-details' },
  { caption: 'isFirst 控制上border:', isFirst: true },
];

export const SettingItems = () => (
  <DemoPage title="SettingItem">
    {examples.map(({ caption, ...props }) => (
      <DemoSection caption={caption} key={caption} style={styles.row}>
        <SettingItem {...props} />
      </DemoSection>
    ))}
  </DemoPage>
);

const styles = StyleSheet.create({ row: { padding: 0 } });
