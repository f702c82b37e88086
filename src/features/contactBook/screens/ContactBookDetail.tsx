import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ContactBookRecordType } from '@/common/constant/contactBook';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { column } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { Action } from '../components/record/Action';
import { Card } from '../components/record/Card';
import { KidBar } from '../components/record/KidBar';
import { MissingPage } from '../components/record/MissingPage';
import { NormalItems } from '../components/record/NormalItems';
import { RefToParent } from '../components/record/RefToParent';
import { SubmitterCard } from '../components/record/SubmitterCard';
import { Summary } from '../components/record/Summary';
import { ToggleBtn } from '../components/record/ToggleBtn';
import { ScheduledTime, TeacherStatusStamp } from '../components/StatusChip';
import { useContactBookPermission } from '../queries';
import { getContactBookTeacherStatus, getScheduledTime } from '../rules/dayList';
import type { ContactBookRecord } from '../types';
import { useContactBookDetail } from '../useContactBookDetail';
import { useSideTitle } from '../useSideTitle';

/** What parents or teachers wrote about a kid on a day. */
export function ContactBookDetail() {
  const { kidId, type, day } = useRouteParams<'contactBookDetail'>();
  const { hasEditPermission } = useContactBookPermission();
  const [isBlocked, setIsBlocked] = useState(false);
  const [isRefOpen, setIsRefOpen] = useState(false);
  const detail = useContactBookDetail(kidId, type, day);
  const { record, kid, summaryItem, imageItem } = detail;
  const isTeacher = type === ContactBookRecordType.Teacher;
  const isReady = kid !== undefined && !detail.loading && !detail.error;

  return (
    <SafeAreaView>
      <ScreenHeader
        disabledGoBack={isBlocked}
        rightComponent={
          kid &&
          record &&
          hasEditPermission && (
            <Action kid={kid} onLoadingChange={setIsBlocked} record={record} type={type} />
          )
        }
        title={useSideTitle(type)}
      />
      {isReady && <KidBar day={day} kid={kid} />}
      <ScrollView contentContainerStyle={[column.page, styles.page]}>
        {isReady ? <Marks record={record} /> : <MissingPage {...detail} />}
        {/* From the start, so that it asks together with the page itself and not once more. */}
        {isTeacher && (
          <RefToParent
            day={day}
            kidId={kidId}
            onClose={() => setIsRefOpen(false)}
            visible={isReady && isRefOpen}
          />
        )}
        {isReady && (
          <>
            {(summaryItem ?? imageItem) && (
              <Card
                title={summaryItem?.name ?? imageItem?.name}
                titleRightElement={
                  isTeacher && <ToggleBtn onToggle={setIsRefOpen} value={isRefOpen} />
                }
              >
                <Summary imageItem={imageItem} summaryItem={summaryItem} />
              </Card>
            )}
            <Card title={i18nKeys.CONTACT_BOOK_LIFE_RECORD}>
              <NormalItems normalItems={detail.normalItems} />
            </Card>
            {record && <SubmitterCard record={record} />}
          </>
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

/** How far a page of the teachers has come. */
function Marks({ record }: { record?: ContactBookRecord }) {
  if (record?.type !== ContactBookRecordType.Teacher) return null;
  const scheduledTime = getScheduledTime(record);
  return (
    <>
      <TeacherStatusStamp status={getContactBookTeacherStatus(record)} />
      <View style={styles.time}>
        {scheduledTime !== undefined && <ScheduledTime time={scheduledTime} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  // Leaves the stamp its place, also without a time.
  time: { justifyContent: 'center', minHeight: 20, maxWidth: '42%' },
});
