import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { BusTypeKeyEnum, type ByBusKid } from '../../types';

interface RemarkSignProps {
  busType: BusTypeKeyEnum;
  remarkSign?: ByBusKid['remarkSign'];
}

export const isMarked = ({ busType, remarkSign }: RemarkSignProps) =>
  Boolean(busType === BusTypeKeyEnum.GoSchool ? remarkSign?.goSchool : remarkSign?.leaveSchool);

/** The sign that the legend above the riders explains. */
export const WarnSign = () => <Icon color="#FFB102" name="zp-warn" size={18} />;

export const RemarkSign = (props: RemarkSignProps) =>
  isMarked(props) && <Icon color="#FFB102" name="zp-warn" size={18} style={styles.corner} />;

const styles = StyleSheet.create({ corner: { position: 'absolute', top: -6, right: -12 } });
