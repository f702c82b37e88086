/*
 * Tells to whom a draft will go: a row with the number of kids and, once it is pressed, their
 * names below. The number is the length of kids4Sending in every case, while the text may name
 * everyone, classes or kids.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { getReceiveTypeOfMoment } from '../../moments';
import { type MomentRecord, ReceiveType } from '../../types';

interface MomentProps {
  moment: MomentRecord;
}

function useReceiverNames(moment: MomentRecord) {
  const translate = useTranslate();
  // Without classes4Sending both are undefined, and the kids' names are used.
  const { all, classList } = moment.classes4Sending ?? {};
  // The mark for all wins over the lists and replaces the names with one translated phrase.
  if (all) return translate(i18nKeys.QK_SELECT_ALL);
  // Classes are named only if there is a class list and the receive type is Coc, the normal ones
  // before the interest ones.
  const receivers =
    classList && getReceiveTypeOfMoment(moment) === ReceiveType.Coc
      ? [...classList.normalList, ...classList.interestList]
      : moment.kids4Sending;
  // The separator stands between names only, and no receivers give an empty string.
  return receivers.map(({ name }) => name).join(translate(i18nKeys.QK_SEPARATOR_1));
}

/** How many kids will get the moment; a press tells who. */
export function ReceiverInDraft({ moment }: MomentProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Called whether the row is open or not: it uses a hook itself, so it must not move behind
  // isOpen.
  const names = useReceiverNames(moment);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <Text style={styles.tag}>{i18nKeys.QK_SEND_TO}</Text>
        <Text style={styles.count}>{moment.kids4Sending.length}</Text>
        <Text style={styles.unit}>{i18nKeys.NOTICE_RECEIVER_MEASURE}</Text>
        <Icon color={colors.icon.primary} name={isOpen ? 'zt-close' : 'zt-open'} size={16} />
      </Pressable>
      {isOpen && <Text style={styles.names}>{names}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  tag: {
    marginRight: 10,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: colors.background.lightGrey,
    color: colors.text.secondary,
    fontSize: font.size.s,
  },
  count: { fontSize: font.size.xl, fontWeight: font.weight.bold },
  unit: { flex: 1, marginLeft: 4 },
  names: { color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
});
