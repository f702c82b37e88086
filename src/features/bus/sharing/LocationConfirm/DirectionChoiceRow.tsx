import { StyleSheet, View } from 'react-native';
import { i18nKeys } from '@/i18n';
import { type BusLocationSetting, BusTypeKeyEnum } from '../../types';
import type { LocatableDirection } from '../utils';
import { DirectionChoice } from './DirectionChoice';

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
});
