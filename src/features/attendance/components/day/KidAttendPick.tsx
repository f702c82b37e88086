import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picker } from '@/components/pickers/Picker';
import { Text } from '@/components/Text';
import { colors, font, Layout } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { ATTEND_NAME_MAP, ATTEND_STATE_SET, ATTENDANCE_DROPDWON_OPTIONS } from '../../attendStates';
import type { KidRow } from '../../kidAttend';
import { DayAttendRow } from './DayAttendRow';

export interface KidAttendPickProps<Kid extends KidRow> {
  kidAttendance: Kid;
  getKidDisplayName: (kid: Kid) => string;
  /** The kid's state can be chosen. */
  isEdit?: boolean;
  /** The chosen state is not a number where none was chosen. */
  onChangedAttendState: (kidId: number, attendState: number) => void;
  disabled?: boolean;
  displayBorder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

function StateGlyph({ state }: { state: KidRow['attendState'] }) {
  if (ATTEND_STATE_SET.has(state)) {
    return <Icon color="#17ceab" name="zt-confirm" size={font.size.l} />;
  }
  return state ? <Icon color="#ff6450" name="delete" size={font.size.l} /> : null;
}

/** A kid with its state of the day. */
export function KidAttendPick<Kid extends KidRow>({
  kidAttendance,
  getKidDisplayName,
  isEdit = false,
  onChangedAttendState,
  disabled = false,
  displayBorder = true,
  containerStyle,
}: KidAttendPickProps<Kid>) {
  const translate = useTranslate();
  const { id, attendState, notAtSchool } = kidAttendance;
  const name = getKidDisplayName(kidAttendance);
  const stateName = ATTEND_NAME_MAP[attendState ?? NaN];
  const state = (
    <Text numberOfLines={2} style={styles.state}>
      {stateName}
    </Text>
  );
  return (
    <DayAttendRow style={[displayBorder && styles.border, containerStyle]}>
      <Text ignoreLineBreak numberOfLines={1} style={styles.name} variant="row">
        {name}
      </Text>
      {notAtSchool ? (
        <View style={styles.notAtSchool} />
      ) : (
        <View style={styles.right}>
          <StateGlyph state={attendState} />
          {isEdit ? (
            <Picker
              accessibilityLabel={`${name} ${translate(stateName ?? i18nKeys.ATTENDANCE_STATE_0)}`}
              containerStyle={styles.picker}
              customLabelComponent={
                <>
                  {state}
                  {!disabled && <Icon color="#888" name="zp-caret-down" size={font.size.l} />}
                </>
              }
              enabled={!disabled}
              onOk={(value) => onChangedAttendState(id, value ?? NaN)}
              options={ATTENDANCE_DROPDWON_OPTIONS}
              selectedValue={attendState ?? undefined}
            />
          ) : (
            <View style={styles.box}>{state}</View>
          )}
        </View>
      )}
    </DayAttendRow>
  );
}

/** On a narrow phone, names need what the longest word of a state leaves free. */
const [stateWidth, pickerWidth] = Layout.isSmallDevice ? [76, 94] : [100, 100];
const box = { flexDirection: 'row', alignItems: 'center', minHeight: 44 } as const;

const styles = StyleSheet.create({
  border: { borderBottomWidth: 1, borderBottomColor: colors.line.secondary },
  name: { flexShrink: 1, minWidth: 0 },
  notAtSchool: { width: 120, height: 2, backgroundColor: '#aeaeae' },
  right: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  box: { ...box, width: stateWidth },
  picker: { ...box, gap: 4, width: pickerWidth },
  state: { flex: 1, textAlign: 'right' },
});
