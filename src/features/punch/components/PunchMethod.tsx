import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PunchWay } from '@/common/constant';
import { Retry } from '@/components/LoadState';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { store } from '@/core/store';
import {
  DateTime,
  mergeStyleSheet,
  PunchLargeFontSize,
  useResponsiveStyles,
} from '@/features/station';
import { i18nKeys } from '@/i18n';
import { usePunchSound } from '../localSetting';
import { usePunchOption } from '../queries';
import { kioskCard } from './kiosk/kioskCard';
import { MethodButton } from './MethodButton';
import { PunchBackground } from './PunchBackground';

/** Opens the kiosk in one of its two forms. */
export function PunchMethod() {
  const navigation = useNavigation();
  const { data: option, isLoadingError, refetch } = usePunchOption();
  const styles = useResponsiveStyles({ normal, large });
  const openKiosk = useCallback(
    (punchMethod: PunchWay) => navigation.navigate('punchPublic', { punchMethod }),
    [navigation],
  );
  // Whichever way a locked device comes here, it goes on to the kiosk.
  useFocusEffect(
    useCallback(() => {
      if (store.getState().punchSetting.lock) openKiosk(PunchWay.QrCode);
    }, [openKiosk]),
  );
  const isAllowed = (way: PunchWay) =>
    option?.punchWay === PunchWay.All || option?.punchWay === way;

  return (
    <PunchBackground onSwitchPress={usePunchSound()} showThemeSwitch>
      <ScrollView contentContainerStyle={styles.panel}>
        <View style={[kioskCard, styles.card]}>
          <DateTime />
          {option && (
            <View style={styles.buttons}>
              {isAllowed(PunchWay.QrCode) && (
                <MethodButton
                  icon="zt-QRCode-punch-in"
                  onPress={() => openKiosk(PunchWay.QrCode)}
                  title={i18nKeys.PUNCH_QRCODE}
                />
              )}
              {isAllowed(PunchWay.Manual) && (
                <MethodButton
                  icon="zt-manual-punch-in2"
                  onPress={() => openKiosk(PunchWay.Manual)}
                  title={i18nKeys.PUNCH_MANUAL}
                />
              )}
            </View>
          )}
          {isLoadingError && <Retry containerStyle={styles.retry} onRetry={refetch} />}
          <Text style={styles.tip}>{i18nKeys.PUNCH_TIP}</Text>
        </View>
      </ScrollView>
    </PunchBackground>
  );
}

const normal = StyleSheet.create({
  panel: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: { alignItems: 'center', paddingHorizontal: 32, paddingVertical: 28 },
  buttons: { flexDirection: 'row', gap: 24, marginVertical: 16 },
  retry: { marginVertical: 28 },
  tip: { fontSize: font.size.m, textAlign: 'center' },
});
const large = mergeStyleSheet([
  normal,
  {
    // Above the heads of the children on the ground.
    panel: { paddingBottom: 150 },
    card: { paddingHorizontal: 64, paddingVertical: 48 },
    buttons: { gap: 48, marginVertical: 28 },
    tip: { fontSize: PunchLargeFontSize.xxl },
  },
]);
