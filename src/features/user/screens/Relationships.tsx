import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { sleep } from '@/common/async';
import { List } from '@/components/List';
import { Page } from '@/components/Page';
import { font } from '@/components/tokens';
import { useLeaveScreen } from '@/core/navigation';
import { queryClient } from '@/core/query';
import type { ProfileInstitution } from '@/core/session';
import { useInstitutionBaseInfo } from '@/core/teacher';
import { formatInstitutionCode, InstitutionLogo, useUserProfileQuery } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { SettingItem } from '../components/SettingItem';
import { switchInstitution } from '../switchInstitution';

/** The account's institutions; a press takes the session to another one. */
export function Relationships() {
  const { leaveScreen } = useLeaveScreen();
  const current = useInstitutionBaseInfo();
  const query = useUserProfileQuery(true);
  const [isSwitching, setIsSwitching] = useState(false);

  async function enter(institution: ProfileInstitution) {
    if (isSwitching) return;
    setIsSwitching(true);
    // The switch redraws every screen; first this one has to show that it has begun.
    await sleep(0);
    await switchInstitution(queryClient, institution).catch(() => {
      // What went wrong has been told, and each screen asks for its data by itself.
    });
    setIsSwitching(false);
    leaveScreen();
  }

  return (
    <Page disabledGoBack={isSwitching} isScrolling={false} title={i18nKeys.RELEVANT_INSTITUTIONS}>
      <List
        contentContainerStyle={styles.rows}
        data={query.data?.institutions}
        keyExtractor={({ id }) => String(id)}
        query={query}
        refreshing={query.isLoading || query.isRefetching || isSwitching}
        renderItem={({ item, index }) => {
          const isCurrent = item.id === current?.id;
          return (
            <SettingItem
              isFirst={index === 0}
              isLast={index + 1 === query.data?.institutions?.length}
              leftElement={<InstitutionLogo logo={item.logo} />}
              onPress={isCurrent ? undefined : () => void enter(item)}
              rightIcon={isCurrent ? undefined : 'zt-details'}
              titleElement={`${formatInstitutionCode(item.code)} ${item.shortName}`}
              titleElementStyle={isCurrent && styles.current}
            />
          );
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { padding: 14 },
  current: { fontWeight: font.weight.bold },
});
