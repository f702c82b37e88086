import { useState } from 'react';
import { Dropdown } from '@/components/Dropdown';
import { i18nKeys } from '@/i18n';

interface TopicDropdownProps {
  topics: readonly string[];
  /** Of the button; a longer topic is cut. */
  maxWidth?: number;
  /** The empty text stands for all topics. */
  onOk: (topic: string) => void;
}

const buildItems = (topics: readonly string[]) => [
  { key: 'all', label: i18nKeys.QK_ALL, value: '' },
  ...topics.map((topic, index) => ({ key: String(index), label: topic, value: topic })),
];

export function TopicDropdown({ topics, maxWidth = 200, onOk }: TopicDropdownProps) {
  // A new list would take the choice back, so the first topics stay.
  const [items, setItems] = useState(() => buildItems(topics));
  if (items.length === 1 && topics.length > 0) setItems(buildItems(topics));
  return (
    <Dropdown
      btnContainerStyle={{ maxWidth }}
      data={items}
      icon="zt-filter"
      onItemPress={({ value }) => onOk(value)}
    />
  );
}
