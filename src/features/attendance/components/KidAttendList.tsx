import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, shadow } from '@/components/tokens';
import { useHeld } from '@/core/hooks';
import type { KidRow } from '../kidAttend';
import { DayAttendSummary } from './day/DayAttendSummary';
import { KidAttendPick, type KidAttendPickProps } from './day/KidAttendPick';

interface KidAttendListProps<Kid extends KidRow> extends Pick<
  KidAttendPickProps<Kid>,
  'getKidDisplayName' | 'isEdit' | 'onChangedAttendState' | 'disabled'
> {
  kidAttendanceList: readonly Kid[];
  hasShadow?: boolean;
  /** Lets a press on the summary fold the kids away. */
  hasFlodIcon?: boolean;
  /** Whether the kids show at first, and again whenever it changes. */
  isOpenDetail?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  kidAttendContainerStyle?: StyleProp<ViewStyle>;
}

/** The kids of a class with their states of one day. */
export function KidAttendList<Kid extends KidRow>({
  kidAttendanceList,
  hasShadow = false,
  hasFlodIcon = false,
  isOpenDetail = true,
  disabled = false,
  containerStyle,
  kidAttendContainerStyle,
  ...kidProps
}: KidAttendListProps<Kid>) {
  const [isOpen, setIsOpen] = useHeld(true, isOpenDetail, () => isOpenDetail);
  return (
    <View style={[styles.card, hasShadow && shadow, containerStyle]}>
      <DayAttendSummary
        disabled={disabled}
        hasFlodIcon={hasFlodIcon}
        isOpenDetail={isOpen}
        kidAttendList={kidAttendanceList}
        onPress={() => setIsOpen((was) => !was)}
      />
      {isOpen &&
        kidAttendanceList.map((kid, index) => (
          <KidAttendPick
            {...kidProps}
            key={kid.id}
            containerStyle={kidAttendContainerStyle}
            disabled={disabled}
            displayBorder={index < kidAttendanceList.length - 1}
            kidAttendance={kid}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The lines reach the right edge, as in every card of rows.
  card: { paddingLeft: 15, borderRadius: 10, backgroundColor: colors.background.primary },
});
