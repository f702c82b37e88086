import { useState, type ReactElement } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { FieldRow } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import {
  type SelectedEntry,
  SelectedValueList,
  type SelectedValueListProps,
} from './SelectedValueList';
import type { ItemEditorProps } from './types';

/** How the dialog for one entry is opened and heard. */
interface EntryDialog<Entry> {
  visible: boolean;
  initialValue?: Entry;
  onOk: (entry: Entry) => void;
  onCancel: () => void;
}

interface EntriesItemProps<Entry extends SelectedEntry>
  extends
    ItemEditorProps<Entry>,
    Pick<SelectedValueListProps<Entry>, 'valueFormatter' | 'showRecordTime' | 'optionStyle'> {
  maxRecordCount: number;
  /** What the dialog starts from for a new entry. */
  firstEntry?: Entry;
  renderDialog: (dialog: EntryDialog<Entry>) => ReactElement;
}

const NEW = -1;

/** An item with a list of entries, each made and changed in a dialog. */
export function EntriesItem<Entry extends SelectedEntry>({
  title,
  required,
  value,
  onChange,
  maxRecordCount,
  firstEntry,
  renderDialog,
  ...list
}: EntriesItemProps<Entry>) {
  const translate = useTranslate();
  const [visible, setVisible] = useState(false);
  const [edited, setEdited] = useState(NEW);
  function open(index: number) {
    setEdited(index);
    setVisible(true);
  }
  function confirm(entry: Entry) {
    setVisible(false);
    const isNew = edited === NEW;
    onChange(isNew ? [...value, entry] : value.map((it, at) => (at === edited ? entry : it)));
  }
  const add = {
    accessibilityLabel: `${title} ${translate(i18nKeys.QK_CREATE)}`,
    accessibilityRole: 'button',
    onPress: () => open(NEW),
  } as const;
  const isFull = value.length >= maxRecordCount;
  const glyph = <Icon color={colors.icon.primary} name="zp-add" size={16} />;
  return (
    <>
      {value.length === 0 && !isFull ? (
        // Nothing else in the row can be meant.
        <Pressable {...add} style={({ pressed }) => pressed && styles.pressedRow}>
          <FieldRow headerRight={glyph} label={title} required={required} />
        </Pressable>
      ) : (
        <FieldRow
          headerRight={
            !isFull && (
              <Pressable
                {...add}
                hitSlop={10}
                style={({ pressed }) => [styles.add, pressed && styles.pressed]}
              >
                {glyph}
              </Pressable>
            )
          }
          isBelow
          label={title}
          required={required}
        >
          <SelectedValueList
            {...list}
            onDeletePress={(index) => onChange(value.filter((_, at) => at !== index))}
            onItemPress={open}
            values={value}
          />
        </FieldRow>
      )}
      {renderDialog({
        visible,
        initialValue: value[edited] ?? firstEntry,
        onOk: confirm,
        onCancel: () => setVisible(false),
      })}
    </>
  );
}

const styles = StyleSheet.create({
  add: { margin: -4, padding: 4 },
  pressed: { opacity: 0.6 },
  pressedRow: { backgroundColor: colors.background.blueItem },
});
