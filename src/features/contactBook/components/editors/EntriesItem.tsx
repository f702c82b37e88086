import { useState, type ReactElement } from 'react';
import { FieldRow } from '@/components/Card';
import { AddValueBtn } from './AddValueBtn';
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
  valueFormatter,
  showRecordTime,
  optionStyle,
}: EntriesItemProps<Entry>) {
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
  return (
    <>
      <FieldRow
        headerRight={
          <AddValueBtn
            hide={value.length >= maxRecordCount}
            itemName={title}
            onPress={() => open(NEW)}
          />
        }
        label={title}
        required={required}
      >
        {value.length > 0 && (
          <SelectedValueList
            onDeletePress={(index) => onChange(value.filter((_, at) => at !== index))}
            onItemPress={open}
            optionStyle={optionStyle}
            showRecordTime={showRecordTime}
            valueFormatter={valueFormatter}
            values={value}
          />
        )}
      </FieldRow>
      {renderDialog({
        visible,
        initialValue: value[edited] ?? firstEntry,
        onOk: confirm,
        onCancel: () => setVisible(false),
      })}
    </>
  );
}
