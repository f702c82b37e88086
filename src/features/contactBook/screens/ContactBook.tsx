import { useEffect, useState } from 'react';
import { usePreload } from '@/components/lazyScreen';
import { PrevNextDate } from '@/components/pickers/PrevNextDate';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';
import { useToday } from '@/core/hooks';
import { contactBookSlice, useDispatch } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { ClassSelector } from '../components/list/ClassSelector';
import { FromParentTab } from '../components/list/FromParentTab';
import { FromTeacherTab } from '../components/list/FromTeacherTab';
import { StatusFilter, StatusFilterProvider, type TabKey } from '../components/list/StatusFilter';
import { useSelectedDate } from '../components/list/useDayList';
import { ContactBookDetail, ContactBookUpsert } from '../routes';

const { setSelectedDate } = contactBookSlice.actions;

const tabs: { key: TabKey; title: string }[] = [
  { key: 'fromParent', title: i18nKeys.CONTACT_BOOK_TAB_FROM_PARENT },
  { key: 'fromTeacher', title: i18nKeys.CONTACT_BOOK_TAB_FROM_TEACHER },
];

/** The daily pages between home and nursery. */
export function ContactBook() {
  const dispatch = useDispatch();
  const [index, setIndex] = useState(0);
  const tabKey = tabs[index]?.key ?? 'fromParent';

  const today = useToday();
  const selectedDate = useSelectedDate();
  const [formerDate] = useState(selectedDate);
  useEffect(() => void dispatch(setSelectedDate(today)), [dispatch, today]);

  usePreload(ContactBookDetail, ContactBookUpsert);

  return (
    <StatusFilterProvider>
      <SafeAreaView>
        <ScreenHeader
          rightComponent={<StatusFilter tabKey={tabKey} />}
          sideWidth={100}
          title={i18nKeys.QK_CONTACT_BOOK}
        />
        {/* The last visit may have ended on another day, which nobody wants to load now. */}
        {(selectedDate === today || selectedDate !== formerDate) && (
          <>
            <PrevNextDate
              onDateChange={(date) => dispatch(setSelectedDate(date))}
              selectedDate={selectedDate}
            />
            <ClassSelector />
            <TabView
              navigationState={{ index, routes: tabs }}
              onIndexChange={setIndex}
              renderScene={({ route: { key } }) =>
                key === 'fromParent' ? <FromParentTab /> : <FromTeacherTab />
              }
            />
          </>
        )}
      </SafeAreaView>
    </StatusFilterProvider>
  );
}
