import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAlert } from '@/components/alerts';
import { fieldRowStyle } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { ChooseRow } from '@/components/selectors/ChooseRow';
import { ChooseModal, type ItemCellProps } from '@/components/selectors/MultipleSelector';
import { Text } from '@/components/Text';
import { COLOR_MAPPING, colors, componentStyle, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { useCanSelectLabels } from '../../noticeLabels';
import type { NoticeLabel } from '../../types';
import { LabelBar } from '../LabelBar';

const MAX_LABELS = 2;

const LabelCell = ({ item: { data } }: ItemCellProps<NoticeLabel>) => {
  const color = data.children ? undefined : COLOR_MAPPING[data.item.color];
  return (
    <View style={styles.cell}>
      <View style={[styles.color, { backgroundColor: color }]} />
      <Text numberOfLines={1} style={styles.name} variant="row">
        {data.item.name}
      </Text>
    </View>
  );
};

interface LabelSelectorProps {
  selectedLabelIds: readonly number[];
  onOk: (labelIds: number[]) => void;
}

/** The row of the form that gives a notice its labels. */
export function LabelSelector({ selectedLabelIds, onOk }: LabelSelectorProps) {
  const alert = useAlert();
  const [isOpen, setIsOpen] = useState(false);
  const { labels, isKnown, isLoading, isFetching, refetch } = useCanSelectLabels();
  const refuse = (message: string) => alert({ title: i18nKeys.NOTICE_LABEL_SELECT, message });

  function open() {
    if (!isKnown) void refetch();
    else if (labels.length === 0) refuse(i18nKeys.NOTICE_LABEL_LIST_EMPTY_TIPS);
    else setIsOpen(true);
  }
  function choose(chosen: NoticeLabel[]) {
    if (chosen.length > MAX_LABELS) {
      refuse(i18nKeys.NOTICE_LABEL_SELECT_WARN);
      return { keepSelectorOpen: true };
    }
    const ids = new Set(chosen.map(({ id }) => id));
    onOk(labels.flatMap(({ id }) => (ids.has(id) ? [id] : [])));
    return undefined;
  }
  return (
    <>
      <ChooseRow
        containerStyle={fieldRowStyle}
        isLoading={isLoading}
        label={i18nKeys.NOTICE_LABEL_SELECT}
        onPress={open}
        rightComponent={
          <>
            <LabelBar labelIds={selectedLabelIds} style={styles.chosen} />
            <Icon color={colors.icon.secondary} name="zt-details" size={font.size.l} />
          </>
        }
        theme={theme}
      />
      <ChooseModal
        closeSelector={() => setIsOpen(false)}
        dataList={labels.map((item) => ({ item }))}
        isLoading={isFetching}
        itemCenterComponent={LabelCell}
        onOk={choose}
        onRefresh={refetch}
        selected={labels
          .filter(({ id }) => selectedLabelIds.includes(id))
          .map((item) => ({ item }))}
        theme={theme}
        title={i18nKeys.NOTICE_LABEL_SELECT}
        visible={isOpen}
      />
    </>
  );
}

const theme = componentStyle.commonClassSelector.default;

const styles = StyleSheet.create({
  chosen: { flexShrink: 1 },
  cell: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  color: { width: 5, height: 18, borderRadius: 2 },
  name: { flexShrink: 1 },
});
