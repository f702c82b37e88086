import { List } from '@/components/List';
import { i18nKeys } from '@/i18n';
import type { TemplateChoice } from '../../types';
import { ButtonActionContainer } from '../ButtonActionContainer';
import { TemplateRow } from './TemplateRow';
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
          <TemplateRow
            isTicked={item.isTicked}
            onPress={() => toggle(item.choice)}
            text={item.text}
          />
        )}
      />
      <ButtonActionContainer
        okText={i18nKeys.QK_SAVE}
        onCancel={onCancel}
        onOk={() => onOk(ticked)}
      />
    </>
  );
}
