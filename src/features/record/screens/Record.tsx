import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAlert } from '@/components/alerts';
import { Calendar, type CalendarRef } from '@/components/calendar';
import { EmptyList } from '@/components/EmptyList';
import { HeaderTitle } from '@/components/HeaderTitle';
import { usePreload } from '@/components/lazyScreen';
import { CardList, type CardListHandle, keyExtractor } from '@/components/List';
import { SafeAreaView } from '@/components/SafeAreaView';
import { HeaderIcon, ScreenHeader } from '@/components/ScreenHeader';
import {
  getClassIds,
  type SelectedCoc,
  SingleClassSelector,
} from '@/components/selectors/ClassSelector';
import { SideBySide } from '@/components/SideBySide';
import { colors } from '@/components/tokens';
import { useRefocusEffect } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { NameDisplay } from '@/core/records/classRecords';
import { gotoTodaySlice, useDispatch, useSelector } from '@/core/store';
import { useInitDateByWorkYear } from '@/core/teacher';
import { AttendListItem } from '@/features/attendance';
import { i18nKeys } from '@/i18n';
import { ConfirmInfo } from '../components/list/ConfirmInfo';
import { CreateRecord } from '../components/list/CreateRecord';
import { useConfirmRecord } from '../mutations';
import { useClassRecordSetting, useRecordList } from '../queries';
import { RecordDetail } from '../routes';
import { useCheckRecordDate } from '../useCheckRecordDate';
import { useRecordGuide } from '../useRecordGuide';
import { useRecordPermission } from '../useRecordPermission';

/** The daily records of the classes: a month of them, and those of a day. */
export function Record() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const alert = useAlert();
  const { start, TourGuideZone } = useRecordGuide();
  const { recordEditPermission, recordAdmitPermission } = useRecordPermission();
  const { isShowConfirmRecord } = useClassRecordSetting();
  const confirmRecord = useConfirmRecord();
  const initDate = useInitDateByWorkYear();
  const [selected, setSelected] = useState<SelectedCoc>();
  const [date, setDate] = useState(initDate);
  const [month, setMonth] = useState(initDate);
  const { kidsAttendList, calendarData, ...query } = useRecordList({
    classIds: getClassIds(selected),
    selectedDate: date,
    curMonthDate: month,
  });
  const { isFuture, selectedDateInWorkYear } = useCheckRecordDate(date);
  const isAddDisabled =
    isFuture || query.isFetching || !selectedDateInWorkYear || kidsAttendList.length > 0;

  const list = useRef<CardListHandle>(null);
  const calendar = useRef<CalendarRef>(null);
  usePreload(RecordDetail);

  const { setGotoToday } = gotoTodaySlice.actions;
  const isBackToToday = useSelector(({ gotoToday }) => gotoToday.enable);
  useRefocusEffect(() => {
    if (!isBackToToday) return;
    dispatch(setGotoToday({ enable: false, routeName: 'record' }));
    setDate(initDate);
    setMonth(initDate);
    calendar.current?.selectDate(initDate);
    calendar.current?.setCurrentDate(initDate);
  });

  function add() {
    if (selected?.type !== 'class') {
      alert({
        title: i18nKeys.TITLE_CLASS_SELECTOR,
        message: i18nKeys.SELECTOR_CLASS_FOR_SELECT_ONE,
      });
      return;
    }
    // The calendar tells of a new day a moment later, but the user has pressed for the day in sight.
    const day = calendar.current?.selectedDate ?? date;
    dispatch(setGotoToday({ enable: true, routeName: 'addRecord' }));
    navigation.navigate('addRecord', { classId: selected.id, initDate: day.toISOString() });
  }
  function open(recordId: number) {
    dispatch(setGotoToday({ enable: false, routeName: 'recordDetail' }));
    navigation.navigate('recordDetail', { recordId });
  }

  const head = (
    <TourGuideZone
      id="calendar"
      moveIntoView={() => list.current?.scrollToOffset({ offset: 0, animated: false })}
    >
      <Calendar
        ref={calendar}
        data={calendarData}
        initDate={date}
        mode="month"
        onMonthChange={setMonth}
        onSelectedDateChange={setDate}
      />
    </TourGuideZone>
  );
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader
        centerComponent={<HeaderTitle onGuidePress={start} title={i18nKeys.CLASS_RECORD_TITLE} />}
        rightComponent={
          recordEditPermission && (
            <TourGuideZone id="add">
              <HeaderIcon
                accessibilityLabel={i18nKeys.CLASS_RECORD_CREATE_BUTTON}
                disabled={isAddDisabled}
                name="zp-add"
                onPress={add}
              />
            </TourGuideZone>
          )
        }
      />
      <TourGuideZone id="class">
        <SingleClassSelector mode="class" onOk={setSelected} />
      </TourGuideZone>
      <SideBySide head={head}>
        {(props) => (
          <CardList
            {...props}
            ref={list}
            ListEmptyComponent={
              isAddDisabled || !recordEditPermission ? (
                <EmptyList isSuccess={!query.isFetching} />
              ) : (
                <TourGuideZone id="content">
                  <CreateRecord onPress={add} />
                </TourGuideZone>
              )
            }
            data={kidsAttendList}
            keyExtractor={({ recordId }, index) => keyExtractor(index, recordId)}
            query={query}
            refreshing={query.isFetching || !selected}
            renderItem={({ item, index }) => (
              <TourGuideZone active={index === 0} id="content">
                <AttendListItem
                  footer={({ recordId, isConfirmed = false }) =>
                    isShowConfirmRecord && (
                      <ConfirmInfo
                        isConfirmed={isConfirmed}
                        onConfirm={confirmRecord}
                        onPress={() => open(recordId)}
                        recordAdmitPermission={recordAdmitPermission}
                        recordId={recordId}
                      />
                    )
                  }
                  item={item}
                  nameDisplay={NameDisplay.name}
                  onPress={() => open(item.recordId)}
                />
              </TourGuideZone>
            )}
          />
        )}
      </SideBySide>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: colors.background.secondary } });
