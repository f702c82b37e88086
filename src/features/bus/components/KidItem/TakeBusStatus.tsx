import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { font } from '@/components/tokens';
import { LeaveInfo, type LeaveInfoProps } from './LeaveInfo';

interface TakeBusStatusProps extends LeaveInfoProps {
  showGotoLeaveDetailIcon?: boolean;
}

/** Of one width, so that the glyphs of all rows stand below each other. */
export const TakeBusStatus = ({ showGotoLeaveDetailIcon = true, ...ride }: TakeBusStatusProps) => (
  <View style={styles.column}>
    <View style={styles.ride}>
      <LeaveInfo {...ride} />
    </View>
    {showGotoLeaveDetailIcon && <Icon name="zt-details" size={font.size.l} />}
  </View>
);

const styles = StyleSheet.create({
  column: { flexDirection: 'row', alignItems: 'center', width: 80 },
  ride: { flex: 1, alignItems: 'center' },
});
