import { StyleSheet } from 'react-native';
import { DateIcon } from '@/components/Icon';
import { colors, font } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const january = Array.from({ length: 31 }, (_, index) => new Date(2021, 0, index + 1));

export const DateIcons = () => (
  <DemoPage title="Date Icon">
    <DemoSection caption="Date Icon with Date Number" style={styles.grid}>
      {january.map((date) => (
        <DateIcon
          accessibilityLabel={String(date.getDate())}
          color={colors.text.success}
          inputDate={date}
          key={date.getDate()}
          size={font.size.xxl * 2}
        />
      ))}
    </DemoSection>
  </DemoPage>
);

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
