import { StyleSheet, View } from 'react-native';
import { AlertModal } from '@/components/alerts';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { isTestBuild } from '@/core/config';
import { i18nKeys } from '@/i18n';
import { type BusLocationSetting, BusTypeKeyEnum, type SchoolBus } from '../../../types';
import type { LocatableDirection } from '../../utils';
import { BusList } from './BusList';
import { DirectionChoiceRow } from './DirectionChoiceRow';
import { LocationDebugCondition } from './LocationDebugCondition';

interface LocationConfirmProps {
  show: boolean;
  /** The first position and the buses that others share are still on their way. */
  loading: boolean;
  selectedBusId?: number;
  selectedDirection: BusTypeKeyEnum;
  locatableDirection?: LocatableDirection;
  goSchoolBusList: SchoolBus[];
  goHomeBusList: SchoolBus[];
  /** The buses that other devices share. */
  locatingBusIdList: number[];
  locationSetting?: BusLocationSetting;
  onChangeSelectedBus: (busId: number) => void;
  onChangeSelectedDirection: (direction: BusTypeKeyEnum) => void;
  onChangeModalVisible: (isVisible: boolean) => void;
  onOk: () => void;
}

/** Asks which bus is to be shared, and on which trip. */
export function LocationConfirm({
  show,
  loading,
  selectedBusId,
  selectedDirection,
  locatableDirection,
  goSchoolBusList,
  goHomeBusList,
  locatingBusIdList,
  locationSetting,
  onChangeSelectedBus,
  onChangeSelectedDirection,
  onChangeModalVisible,
  onOk,
}: LocationConfirmProps) {
  const isToSchool = selectedDirection === BusTypeKeyEnum.GoSchool;
  return (
    <AlertModal
      containerStyle={styles.card}
      disabled={selectedBusId === undefined}
      loading={loading}
      okText={i18nKeys.BUS_START_LOCATING_BTN_TEXT}
      onOk={onOk}
      setShowModal={onChangeModalVisible}
      showModal={show}
      title={i18nKeys.QK_BUS}
    >
      <DirectionChoiceRow
        goHomeChecked={!isToSchool}
        goSchoolChecked={isToSchool}
        locatableDirection={locatableDirection}
        locationSetting={locationSetting}
        onChangeSelectedDirection={onChangeSelectedDirection}
      />
      <BusList
        busList={isToSchool ? goSchoolBusList : goHomeBusList}
        direction={selectedDirection}
        locatingBusIdList={locatingBusIdList}
        onChangeSelectedBus={onChangeSelectedBus}
        selectedBusId={selectedBusId}
      />
      {isTestBuild() && <LocationDebugCondition />}
      {/* Its place stays: the buttons would jump under the finger. */}
      <View style={styles.loading}>
        {loading && <Text style={styles.text}>{i18nKeys.BUS_LOCATING_IS_IN_PREPARE}</Text>}
      </View>
    </AlertModal>
  );
}

const styles = StyleSheet.create({
  card: { width: '90%', backgroundColor: colors.background.primary },
  loading: { justifyContent: 'center', minHeight: 20 },
  text: { color: colors.text.error, fontSize: font.size.s, textAlign: 'center' },
});
