import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { TeacherApplyAdmitStatus } from '@/common/constant';
import { Icon } from '@/components/Icon';
import { getApplyAdmitStatusColor, statusIconMap } from '../rules';

interface AdmitStampProps extends Pick<ViewStyle, 'top' | 'right'> {
  status: TeacherApplyAdmitStatus;
  size: number;
}

/** How far an application has come, stamped over a corner of its card. */
export const AdmitStamp = ({ status, size, ...place }: AdmitStampProps) => (
  <View style={[styles.stamp, place]}>
    <Icon
      color={getApplyAdmitStatusColor(status, false)}
      name={statusIconMap[status]}
      size={size}
    />
  </View>
);

const styles = StyleSheet.create({ stamp: { position: 'absolute', pointerEvents: 'none' } });
