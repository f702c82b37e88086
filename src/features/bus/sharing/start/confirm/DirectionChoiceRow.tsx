import { Pressable, StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/CheckBox';
import { type GlyphName, Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { type BusLocationSetting, BusTypeKeyEnum } from '../../../types';
import type { LocatableDirection } from '../../utils';

interface DirectionChoiceProps {
  iconName: GlyphName;
  checkBoxText: string;
  checked: boolean;
  /** Whether the trip may be shared at this time of day. */
  enable: boolean;
  /** "HH:mm,HH:mm" */
  period?: string | null;
  onPress: () => void;
}

const DirectionChoice = ({
  iconName,
  checkBoxText,
  checked,
  enable,
  period,
  onPress,
}: DirectionChoiceProps) => (
  <Pressable
    accessible={false}
    disabled={!enable}
    onPress={onPress}
    style={styles.column}
    tabIndex={-1}
  >
    <View style={[styles.glyph, checked && styles.checkedGlyph]}>
      <Icon color={checked ? colors.icon.inverse : '#A5CBF0'} name={iconName} size={40} />
    </View>
    <CheckBox checked={checked} disabled={!enable} onPress={onPress} text={checkBoxText} />
    {!!period && (
      <Text style={[styles.period, !checked && styles.greyed]}>{period.replace(',', '~')}</Text>
    )}
  </Pressable>
);

interface DirectionChoiceRowProps {
  goSchoolChecked: boolean;
  goHomeChecked: boolean;
  locatableDirection?: LocatableDirection;
  locationSetting?: BusLocationSetting;
  onChangeSelectedDirection: (direction: BusTypeKeyEnum) => void;
}

export const DirectionChoiceRow = ({
  goSchoolChecked,
  goHomeChecked,
  locatableDirection,
  locationSetting,
  onChangeSelectedDirection,
}: DirectionChoiceRowProps) => (
  <View style={styles.row}>
    <DirectionChoice
      checkBoxText={i18nKeys.BUS_LOCATION_GO_SCHOOL_SHORT_LABEL}
      checked={goSchoolChecked}
      enable={locatableDirection?.goSchool === true}
      iconName="pickup"
      onPress={() => onChangeSelectedDirection(BusTypeKeyEnum.GoSchool)}
      period={locationSetting?.goSchoolSharedPeriod}
    />
    <DirectionChoice
      checkBoxText={i18nKeys.BUS_LOCATION_GO_HOME_SHORT_LABEL}
      checked={goHomeChecked}
      enable={locatableDirection?.goHome === true}
      iconName="dropoff"
      onPress={() => onChangeSelectedDirection(BusTypeKeyEnum.GoHome)}
      period={locationSetting?.leaveSchoolSharedPeriod}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', marginBottom: 12 },
  column: { alignItems: 'center', gap: 6 },
  glyph: { padding: 6, borderRadius: 8 },
  checkedGlyph: { backgroundColor: '#62ABEF' },
  period: { fontSize: font.size.m },
  greyed: { color: colors.text.disabled },
});
