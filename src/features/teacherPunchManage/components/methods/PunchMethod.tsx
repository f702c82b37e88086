import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Retry } from '@/components/LoadState';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { isTablet } from '@/core/appInfo';
import { useTeacherPunchSettingQuery } from '@/core/teacher';
import {
  DateTime,
  mergeStyleSheet,
  PunchLargeFontSize,
  useResponsiveStyles,
} from '@/features/station';
import { i18nKeys } from '@/i18n';
import { panel } from '../panel';
import { FaceButton } from './FaceButton';
import { QrCodeImg } from './QrCodeImg';

/** The ways in which the institution's staff punch here. */
export function PunchMethod() {
  const { data: setting, isLoading, isLoadingError, refetch } = useTeacherPunchSettingQuery();
  const styles = useResponsiveStyles({ normal, large });
  return (
    <View style={[panel, styles.panel]}>
      <DateTime />
      <View style={styles.methods}>
        {isLoading && <ActivityIndicator color={colors.ui.primary} size="large" />}
        {isLoadingError && <Retry onRetry={refetch} />}
        {setting?.qrCodePunch && (
          <View style={styles.cell}>
            <QrCodeImg />
          </View>
        )}
        {setting?.facePunch && (
          <View style={styles.cell}>
            <FaceButton />
          </View>
        )}
      </View>
      {setting?.qrCodePunch && setting.facePunch && (
        <Text style={styles.tip}>{i18nKeys.TEACHER_PUNCH_MANAGE_TIPS}</Text>
      )}
    </View>
  );
}

const normal = StyleSheet.create({
  panel: { paddingHorizontal: 12, paddingVertical: 20 },
  methods: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 8 },
  cell: { width: isTablet ? '35%' : '45%', aspectRatio: 1 },
  tip: {
    marginTop: 16,
    color: colors.text.secondary,
    fontSize: font.size.s,
    lineHeight: font.size.s * 1.6,
    textAlign: 'center',
  },
});
const large = mergeStyleSheet([
  normal,
  {
    panel: { flex: 7, paddingVertical: 32 },
    methods: { marginTop: 24 },
    tip: {
      marginTop: 32,
      fontSize: PunchLargeFontSize.xxl,
      lineHeight: PunchLargeFontSize.xxl * 1.6,
    },
  },
]);
