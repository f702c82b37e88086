import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { ByBusStatus } from '@/core/records/leave';
import { i18nKeys, useTranslate } from '@/i18n';
import { busColors } from '../../busColors';
import type { BusTypeKeyEnum, ByBusKid } from '../../types';
import { RemarkSign } from './RemarkSign';

export interface LeaveInfoProps {
  busType: BusTypeKeyEnum;
  isByBus?: ByBusStatus | null;
  /** A text key; empty without a leave contact. */
  leaveContent?: string;
  remarkSign?: ByBusKid['remarkSign'];
}

const size = font.size.m * 2;

/** Whether the kid rides, with the reason below when it is not as usual. */
export function LeaveInfo({ isByBus, leaveContent = '', busType, remarkSign }: LeaveInfoProps) {
  const translate = useTranslate();
  if (isByBus !== ByBusStatus.Take && isByBus !== ByBusStatus.NotTake) return null;
  const isRiding = isByBus === ByBusStatus.Take;
  const color = isRiding ? busColors.takeBus : busColors.notTakeBus;
  return (
    <>
      <View
        accessibilityLabel={translate(isRiding ? i18nKeys.BUS_TAKE : i18nKeys.BUS_NOT_TAKE)}
        role="img"
      >
        <Icon
          color={color}
          name={isRiding ? 'zt-take-school-bus' : 'zt-not-take-school-bus'}
          size={size}
        />
        {isRiding && <RemarkSign busType={busType} remarkSign={remarkSign} />}
      </View>
      {(!isRiding || !!leaveContent) && (
        <Text numberOfLines={1} style={[styles.leave, { color }]}>
          {leaveContent}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({ leave: { marginTop: 2, fontSize: font.size.s } });
