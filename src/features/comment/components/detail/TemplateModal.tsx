import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { CheckBox } from '@/components/CheckBox';
import { List } from '@/components/List';
import { colors, font } from '@/components/tokens';

interface TemplateModalProps {
  /** A text key. */
  title: string;
  visible: boolean;
  onClose: () => void;
  onOk: (text: string) => void;
  templates: readonly string[];
}

/** Offers the texts with which the institution often answers. */
export function TemplateModal({ title, visible, onClose, onOk, templates }: TemplateModalProps) {
  const [chosen, setChosen] = useState(0);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setChosen(0);
  }
  const text = templates[chosen];
  return (
    <BottomSheet
      disabled={text === undefined}
      height="80%"
      isVisible={visible}
      onClose={onClose}
      onOk={() => {
        if (text !== undefined) onOk(text);
      }}
      title={title}
    >
      <List
        data={templates.map((template, index) => ({ template, isChosen: index === chosen }))}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <CheckBox
            checked={item.isChosen}
            containerStyle={styles.row}
            isOpacity={false}
            onPress={() => setChosen(index)}
            splitStyle={styles.split}
            text={item.template}
            textStyle={styles.text}
          />
        )}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  split: { width: 12 },
  text: { flex: 1, fontSize: font.size.l, lineHeight: font.size.l * 1.5 },
});
