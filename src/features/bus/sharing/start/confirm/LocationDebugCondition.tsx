import { StyleSheet, View } from 'react-native';
import { Picker } from '@/components/pickers/Picker';
import { busLocationSlice, useDispatch, useSelector } from '@/core/store';
import { TitleRow } from './TitleRow';

const { setLocationCondition } = busLocationSlice.actions;

const distances = Array.from({ length: 101 }, (_, meter) => ({
  label: `${meter} m`,
  value: meter,
}));
const intervals = Array.from({ length: 20 }, (_, index) => ({
  label: `${index + 1} s`,
  value: (index + 1) * 1000,
}));

/** How often positions are told, for trying it out; the next trip heeds it. */
export function LocationDebugCondition() {
  const dispatch = useDispatch();
  const condition = useSelector(({ busLocation }) => busLocation.condition);
  return (
    <View style={styles.rows}>
      <TitleRow
        rightComponent={
          <Picker
            onOk={(meter = 0) => dispatch(setLocationCondition({ ...condition, meter }))}
            options={distances}
            selectedValue={condition.meter}
          />
        }
        title="最小アップロード距離"
      />
      <TitleRow
        rightComponent={
          <Picker
            onOk={(interval = 1000) => dispatch(setLocationCondition({ ...condition, interval }))}
            options={intervals}
            selectedValue={condition.interval}
          />
        }
        title="Android活动位置更新频率"
      />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { marginTop: 8 } });
