import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { TeacherApplyAdmitStatus } from '@/common/constant';
import { Icon } from '@/components/Icon';
import {
  getApplyAdmitStatusColor,
  statusIconMap,
  statusNameMap,
} from '@/components/staffApplications';
import { useTranslate } from '@/i18n';

interface AdmitStampProps extends Pick<ViewStyle, 'top' | 'right'> {
  status: TeacherApplyAdmitStatus;
  size: number;
}

/** How far an application has come, stamped over a corner of its card. */
export function AdmitStamp({ status, size, ...place }: AdmitStampProps) {
  const translate = useTranslate();
  // A state that the app does not know yet.
  if (!(status in statusIconMap)) return null;
  return (
    <View style={[styles.stamp, place]}>
      <Icon
        accessibilityLabel={translate(statusNameMap[status])}
        color={getApplyAdmitStatusColor(status, false)}
        name={statusIconMap[status]}
        size={size}
      />
    </View>
  );
}

const styles = StyleSheet.create({ stamp: { position: 'absolute', pointerEvents: 'none' } });
