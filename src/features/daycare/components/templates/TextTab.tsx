import { List } from '@/components/List';
import type { TemplateChoice } from '../../types';
import { TabAction } from './TabAction';
import { TemplateSelectItem } from './TemplateSelectItem';
import { useTicks } from './useTicks';

export interface TabProps {
  onCancel: () => void;
  onOk: (choices: TemplateChoice[]) => void;
}

interface TextTabProps extends TabProps {
  /** With another list, the ticks are gone. */
  source: unknown;
  rows: (TemplateChoice & { text: string })[];
  isLoading: boolean;
}

/** Texts out of one list, to be ticked. */
export function TextTab({ source, rows, isLoading, onCancel, onOk }: TextTabProps) {
  const { ticked, isTicked, toggle } = useTicks(source);
  return (
    <>
      <List
        data={rows.map(({ text, ...choice }) => ({ text, choice, isTicked: isTicked(choice) }))}
        keyExtractor={({ choice }) => String(choice.id)}
        onRefresh={null}
        refreshing={isLoading}
        renderItem={({ item }) => (
          <TemplateSelectItem
            isTicked={item.isTicked}
            onPress={() => toggle(item.choice)}
            text={item.text}
          />
        )}
      />
      <TabAction onCancel={onCancel} onOk={() => onOk(ticked)} />
    </>
  );
}
