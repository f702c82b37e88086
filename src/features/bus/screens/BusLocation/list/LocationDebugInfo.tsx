import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { useSelector } from '@/core/store';

/** How the sharing goes, for those who test it. */
export function LocationDebugInfo() {
  const { bus, position, lastReportTime } = useSelector(({ busLocation }) => busLocation);
  const lines = {
    '前回のアップロード時間:': lastReportTime
      ? dateFormat(lastReportTime, 'yyyy-MM-dd HH:mm:ss')
      : '没有上报',
    '使用したライブラリ:': bus?.initLocationManager,
    '緯度:': position?.latitude,
    '経度:': position?.longitude,
    '位置取得方式:': position?.provider,
    'アップロード原因:': position?.reportType === 'distanceChange' ? '位置移動' : undefined,
  };
  return (
    <View style={styles.box}>
      {Object.entries(lines).map(([label, value]) => (
        <Text key={label}>{`${label}${value ?? ''}`}</Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    marginTop: 10,
    marginBottom: 5,
    marginLeft: 16,
    padding: 5,
    borderWidth: 1,
    borderColor: colors.line.primary,
  },
});
