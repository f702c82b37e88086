/*
 * Lists a category's name, status, period and scope as labelled rows in a card. The row labels
 * already say what the period and the scope are, so both components are told to hide their own
 * prefix. The scope is shown in full here, with a line for each year if need be.
 */
import { StyleSheet } from 'react-native';
import { i18nKeys } from '@/i18n';
import { CategoryStatus, PublicPeriod, PublicScope } from '../category';
import type { FileBoxCategory } from '../types';
import { Card } from './Card';
import { RowContainer } from './RowContainer';

/** How guardians see the file. */
export function CategoryCard({ category }: { category: FileBoxCategory }) {
  // The period row is absent when neither bound is set. The scope row is always there and always
  // last, which is why it drops the bottom line.
  const { name, status, publicStartTime, publicEndTime, publicType, classList, clubList } =
    category;
  return (
    <Card>
      <RowContainer label={i18nKeys.QK_FILE_BOX_FILE_CATEGORY} value={name} />
      <RowContainer
        label={i18nKeys.QK_FILE_BOX_FILE_CATEGORY_STATUS}
        valueComponent={<CategoryStatus status={status} />}
      />
      {(publicStartTime || publicEndTime) && (
        <RowContainer
          label={i18nKeys.QK_FILE_BOX_CATEGORY_STATUS_PUBLIC_PERIOD}
          valueComponent={
            <PublicPeriod
              containerStyle={styles.value}
              hidePrefix
              publicEndTime={publicEndTime}
              publicStartTime={publicStartTime}
            />
          }
        />
      )}
      <RowContainer
        containerStyle={styles.last}
        label={i18nKeys.QK_FILE_BOX_CATEGORY_STATUS_PUBLIC_SCOPE}
        valueComponent={
          <PublicScope
            classList={classList}
            clubList={clubList}
            containerStyle={styles.value}
            hidePrefix
            isEllipsis={false}
            publicType={publicType}
          />
        }
      />
    </Card>
  );
}

/**
 * Views do not shrink by default in React Native; without flexShrink a long value would run past
 * the card instead of wrapping.
 */
const styles = StyleSheet.create({
  value: { flexShrink: 1 },
  last: { borderBottomWidth: 0 },
});
