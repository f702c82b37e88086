import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Badge, type BadgeProps } from '@/components/Badge';
import { CheckBox } from '@/components/CheckBox';
import { Text } from '@/components/Text';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const sections: { caption: string; badges: BadgeProps[] }[] = [
  { caption: 'value 未设置', badges: [{}] },
  { caption: 'value = 0', badges: [{ value: 0 }] },
  { caption: 'value > 0', badges: [{ value: 1 }, { value: 99 }, { value: 100 }] },
  {
    caption: 'value > 0; maxValue=10',
    badges: [
      { value: 1, maxValue: 10 },
      { value: 100, maxValue: 10 },
    ],
  },
];

const aligns: BadgeProps[] = [
  { align: 'default', value: 100 },
  { align: 'rightTop', value: 99 },
];

export function Badges() {
  const [showValue, setShowValue] = useState(true);
  return (
    <DemoPage title="Badge" isScrolling={false}>
      <CheckBox
        checked={showValue}
        onPress={() => setShowValue((was) => !was)}
        text="显示具体数据（showValue）"
      />
      <ScrollView contentContainerStyle={styles.list}>
        {sections.map(({ caption, badges }) => (
          <DemoSection key={caption} caption={caption} style={styles.row}>
            {badges.map((props, index) => (
              <Badge key={index} showValue={showValue} {...props} />
            ))}
          </DemoSection>
        ))}
        <DemoSection caption="align">
          {aligns.map((props) => (
            <View key={props.align} style={styles.box}>
              <Text>{`align = ${props.align}`}</Text>
              <Badge showValue={showValue} {...props} />
            </View>
          ))}
        </DemoSection>
        <DemoSection caption="style" style={styles.row}>
          <Badge value={1} showValue={showValue} style={styles.badge} textStyle={styles.value} />
          <Badge value={100} showValue={showValue} />
        </DemoSection>
      </ScrollView>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  list: { gap: 15 },
  row: { flexDirection: 'row', minHeight: 42 },
  box: { height: 40, borderWidth: 1, borderColor: '#dad' },
  badge: { borderWidth: 5, borderColor: 'green' },
  value: { borderWidth: 5, borderColor: 'yellow' },
});
