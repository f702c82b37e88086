import { ActivityIndicator } from '@/components/ActivityIndicator';
import { CapsuleSelector } from '@/components/CapsuleSelector';
import { i18nKeys, useTranslate } from '@/i18n';
import { useQKCloudTags } from './queries';
import type { QKCloudTag } from './types';

/** Stands in a filter for the pictures that have no tag. */
export const QKCloudNoTagSetting = '-2';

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

export function QKCloudTagCapsuleSelector({
  selected,
  setSelected,
}: QKCloudTagCapsuleSelectorProps) {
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
