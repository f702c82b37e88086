import { StyleSheet } from 'react-native';
import { Card } from '@/components/Card';
import { RatioBar } from '@/components/RatioBar';
import { i18nKeys } from '@/i18n';
import { organizeRatioData } from '../bands';
import type { HealthRow } from '../types';

export const HealthStatistics = ({ rows }: { rows: readonly HealthRow[] }) => (
  <Card style={styles.card} title={i18nKeys.HEALTH_STATISTICS_TITLE}>
    <RatioBar segments={organizeRatioData(rows)} unit={i18nKeys.QK_STATISTICS_PERSON} />
  </Card>
);

const styles = StyleSheet.create({ card: { marginHorizontal: 16, marginBottom: 12 } });
