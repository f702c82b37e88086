import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { CapsuleSelector } from '@/components/CapsuleSelector';
import { DateInput } from '@/components/DateInput';
import { Filter, FilterItem } from '@/components/Filter';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { useQKCloudTags } from './queries';
import type { AlbumCondition, QKCloudTag } from './types';

interface QKCloudImageFilterProps {
  condition: AlbumCondition;
  onConditionChange: (condition: AlbumCondition) => void;
}

/** Which pictures of the album are shown, by the day of their upload and by their tags. */
export function QKCloudImageFilter({ condition, onConditionChange }: QKCloudImageFilterProps) {
  const [draft, setDraft] = useState(condition);
  const [applied, setApplied] = useState(condition);
  // The filter can also be reset from outside.
  if (applied !== condition) {
    setApplied(condition);
    setDraft(condition);
  }
  const { uploadStartDate, uploadEndDate, tagIds = [] } = draft;
  const isActive = Boolean(
    condition.tagIds?.length || condition.uploadStartDate || condition.uploadEndDate,
  );
  return (
    <Filter
      isActive={isActive}
      onReset={() => setDraft({})}
      onClose={() => onConditionChange(draft)}
    >
      <FilterItem label={i18nKeys.QK_UPLOAD_DATE}>
        <View style={styles.days}>
          <DateInput
            styleType="roundSolid"
            placeholder={i18nKeys.QK_START_DATE}
            value={uploadStartDate}
            onValueChange={(date) => setDraft({ ...draft, uploadStartDate: date })}
            style={[styles.day, uploadStartDate && styles.chosen]}
          />
          <Text>~</Text>
          <DateInput
            styleType="roundSolid"
            placeholder={i18nKeys.QK_END_DATE}
            value={uploadEndDate}
            onValueChange={(date) => setDraft({ ...draft, uploadEndDate: date })}
            style={[styles.day, uploadEndDate && styles.chosen]}
          />
        </View>
      </FilterItem>
      <FilterItem label={i18nKeys.QKCLOUD_TAG}>
        <QKCloudTagCapsuleSelector
          selected={tagIds.map((id) => ({ id }))}
          setSelected={(tags) => setDraft({ ...draft, tagIds: tags.map(({ id }) => id) })}
        />
      </FilterItem>
    </Filter>
  );
}

/** Stands in a filter for the pictures that have no tag. */
const QKCloudNoTagSetting = '-2';

const noTag: QKCloudTag = {
  id: QKCloudNoTagSetting,
  code: -2,
  name: i18nKeys.QK_NO_SETTING,
  remark: '',
  isDisplay: true,
};

interface QKCloudTagCapsuleSelectorProps {
  selected: readonly Pick<QKCloudTag, 'id'>[];
  setSelected: (selected: QKCloudTag[]) => void;
}

function QKCloudTagCapsuleSelector({ selected, setSelected }: QKCloudTagCapsuleSelectorProps) {
  const translate = useTranslate();
  const { data = [], isLoading } = useQKCloudTags();
  if (isLoading) return <ActivityIndicator />;
  const tags = [...data.filter(({ isDisplay }) => isDisplay), noTag];
  return (
    <CapsuleSelector
      dataList={tags.map((tag) => ({ ...tag, name: translate(tag.name) }))}
      selected={selected}
      onSelectedChange={setSelected}
    />
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  day: { flex: 1 },
  chosen: { backgroundColor: colors.background.blueItem },
});
