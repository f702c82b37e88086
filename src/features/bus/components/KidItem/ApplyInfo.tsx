import { StyleSheet } from 'react-native';
import { ApplyRecordSnapStatus } from '@/common/constant/applications';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { BusTypeKeyEnum, type ByBusKid } from '../../types';

interface ApplyInfoProps {
  busType: BusTypeKeyEnum;
  apply?: ByBusKid['apply'];
}

/** The extended care beside this trip; one that was cancelled stays readable. */
export function ApplyInfo({ busType, apply }: ApplyInfoProps) {
  const translate = useTranslate();
  const isGoing = busType === BusTypeKeyEnum.GoSchool;
  const time = isGoing ? apply?.goSchoolTime : apply?.leaveSchoolTime;
  const status = isGoing ? apply?.goSchoolStatus : apply?.leaveSchoolStatus;
  if (!time) return null;
  return (
    <Text style={styles.line}>
      {`${translate(i18nKeys.APPLY_FEE_CALC_APPLY_INFO)} `}
      <Text style={[styles.line, status === ApplyRecordSnapStatus.Cancel && styles.cancelled]}>
        {time}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { color: colors.text.secondary, fontSize: font.size.s },
  cancelled: { textDecorationLine: 'line-through' },
});
