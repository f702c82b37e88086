import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { LabelledText, Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { CalendarEvent } from '../../types';
import { InfoRow } from './InfoRow';

const labels = new Map<unknown, string>([
  [0, i18nKeys.CALENDAR_EVENT_ADDRESSEE_STUDENT],
  [1, i18nKeys.CALENDAR_EVENT_ADDRESSEE_CLASS],
]);

/** To how many the event is addressed; a press tells to whom. */
export function Receivers({ event }: { event: CalendarEvent }) {
  const translate = useTranslate();
  const [areNamesShown, setAreNamesShown] = useState(false);
  const label = labels.get(event.receiveType);
  if (!label) return null;
  const count = event.receiverStudent?.length ?? 0;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-expanded={areNamesShown}
        hitSlop={10}
        onPress={() => setAreNamesShown((are) => !are)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <InfoRow icon="addressee">
          <LabelledText
            label={label}
            value={`${count}${translate(i18nKeys.QK_COUNT)}`}
            valueColor="#29b6f6"
          />
          <View style={styles.filler} />
          <Icon name={areNamesShown ? 'zt-close' : 'zt-open'} size={16} />
        </InfoRow>
      </Pressable>
      {areNamesShown && <Text style={styles.names}>{event.receiveName}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  filler: { flex: 1 },
  names: { marginLeft: 30, color: colors.text.secondary, lineHeight: 20 },
});
