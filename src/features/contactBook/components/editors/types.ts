import type { ReactNode } from 'react';
import type { ContactBookItemValue } from '../../types';

/** What every editor of an item gets. It keeps no entries of its own, and reports each change as a new list. */
export interface ItemEditorProps<Entry extends ContactBookItemValue[number]> {
  title: string;
  required: boolean;
  /** Stands beside the title. */
  headerRight?: ReactNode;
  value: readonly Entry[];
  onChange: (value: Entry[]) => void;
}
