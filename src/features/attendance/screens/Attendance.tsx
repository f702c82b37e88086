import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDateStart, getDateStr } from '@/common/dates';
import { HeaderTitle } from '@/components/HeaderTitle';
import { keyExtractor } from '@/components/keyExtractor';
import { usePreload } from '@/components/lazyScreen';
import { List, type ListHandle } from '@/components/List';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import {
  getClassIds,
  type SelectedCoc,
  SingleClassSelector,
} from '@/components/selectors/ClassSelector';
import { SideBySide } from '@/components/SideBySide';
import { colors } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { NameDisplay } from '@/core/records/classRecords';
import { useDateRange, useInitDateByWorkYear } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { AttendCalendar } from '../components/AttendCalendar';
import { AttendListItem } from '../components/AttendListItem';
import { useAttendList } from '../queries';
import { DayAttendance } from '../routes';
import type { ClassAttendance } from '../types';
import { useAttendGuide } from '../useAttendGuide';

/** The attendance of the classes on a day. */
export function Attendance() {
  const navigation = useNavigation();
  const { start, TourGuideZone } = useAttendGuide();
  const initDate = useInitDateByWorkYear();
  const range = useDateRange(initDate);
  const [selected, setSelected] = useState<SelectedCoc>();
  const [date, setDate] = useState(initDate);
  const {
    optionData,
    data: classes = [],
    ...query
  } = useAttendList({
    date: getDateStr(date),
    classIds: getClassIds(selected),
  });
  const list = useRef<ListHandle<ClassAttendance>>(null);
  usePreload(DayAttendance);

  const renderCalendar = (width?: number) => (
    <TourGuideZone
      id="calendar"
      moveIntoView={() => list.current?.scrollToOffset({ offset: 0, animated: false })}
    >
      <AttendCalendar {...range} onSelectedDate={setDate} selectedDate={date} width={width} />
    </TourGuideZone>
  );
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader
        centerComponent={<HeaderTitle onGuidePress={start} title={i18nKeys.QK_ATTENDANCE} />}
      />
      <TourGuideZone id="class">
        <SingleClassSelector mode="class" onOk={setSelected} />
      </TourGuideZone>
      <SideBySide renderHead={renderCalendar}>
        {(head) => (
          <List
            ref={list}
            ListHeaderComponent={head}
            contentContainerStyle={!head && styles.headless}
            data={classes}
            keyExtractor={({ classId }, index) => keyExtractor(index, classId)}
            query={query}
            renderItem={({ item, index }) => (
              <TourGuideZone active={index === 0} id="content">
                <View style={styles.card}>
                  <AttendListItem
                    item={item}
                    nameDisplay={optionData?.nameDisplay ?? NameDisplay.name}
                    onPress={() =>
                      navigation.navigate('dayAttendance', {
                        classId: item.classId,
                        day: getDateStart(date).toISOString(),
                      })
                    }
                  />
                </View>
              </TourGuideZone>
            )}
          />
        )}
      </SideBySide>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  headless: { paddingTop: 16 },
  card: { paddingHorizontal: 16, paddingBottom: 12 },
});
