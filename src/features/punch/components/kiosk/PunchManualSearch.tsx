import { Pressable, StyleSheet, View } from 'react-native';
import { PunchKidSearchMode } from '@/common/constant';
import { asChosen } from '@/components/asChosen';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { useIsWide } from '@/components/useIsWide';
import { mergeStyleSheet, PunchLargeFontSize, useResponsiveStyles } from '@/features/station';
import { AppLang, i18nKeys, useLang, useTranslate } from '@/i18n';
import { usePunchSound } from '../../localSetting';
import type { PunchKidSearchRequest } from '../../types';

/** The head of each row of the syllabary. */
const kana = [...'あかさたなはまやらわ'];
/** Stands for every kid. */
export const ALL_INDEX = -1;
export const allKids: PunchKidSearchRequest = {
  searchMode: PunchKidSearchMode.All,
  searchString: '',
};

interface PunchManualSearchProps {
  /** None while no button is chosen. */
  searchIndex: number | undefined;
  setSearchIndex: (index: number | undefined) => void;
  setPunchKidsBody: (body: PunchKidSearchRequest) => void;
}

export function PunchManualSearch({
  searchIndex,
  setSearchIndex,
  setPunchKidsBody,
}: PunchManualSearchProps) {
  const translate = useTranslate();
  const playSound = usePunchSound();
  const styles = useResponsiveStyles({ normal, large });
  const isWide = useIsWide();
  const isUpright = useLang() === AppLang.JP && !isWide;
  const all = translate(i18nKeys.QK_ALL);

  function press(index: number) {
    playSound();
    if (index === searchIndex) {
      setSearchIndex(undefined);
      return;
    }
    setSearchIndex(index);
    const searchString = kana[index];
    setPunchKidsBody(
      searchString ? { searchMode: PunchKidSearchMode.MatchSearch, searchString } : allKids,
    );
  }
  const buttonOf = (index: number) => ({
    accessibilityRole: 'button' as const,
    ...asChosen(index === searchIndex),
    onPress: () => press(index),
    style: ({ pressed }: { pressed: boolean }) => [
      styles.button,
      index === ALL_INDEX && styles.all,
      (pressed || index === searchIndex) && styles.chosen,
    ],
  });

  return (
    <View style={styles.buttons}>
      <View style={styles.kana}>
        {kana.map((letter, index) => (
          <View key={letter} style={styles.cell}>
            <Pressable {...buttonOf(index)}>
              <Text style={styles.letter}>{letter}</Text>
            </Pressable>
          </View>
        ))}
      </View>
      <Pressable accessibilityLabel={all} {...buttonOf(ALL_INDEX)}>
        <Text style={[styles.letter, styles.allText]}>{isUpright ? [...all].join('\n') : all}</Text>
      </Pressable>
    </View>
  );
}

const GAP = 6;
const normal = StyleSheet.create({
  // Below the round buttons in the corner, which reach further down than the clock.
  buttons: { flexDirection: 'row', marginTop: 14 },
  kana: { flexDirection: 'row', flexWrap: 'wrap', flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  cell: { width: '20%', padding: GAP / 2 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    borderRadius: 10,
    backgroundColor: '#56c8ed',
  },
  all: { width: 48, height: 'auto', margin: GAP / 2 },
  chosen: { backgroundColor: '#249cc3' },
  letter: { color: 'white', fontSize: font.size.xl, fontWeight: font.weight.bold },
  allText: { fontSize: font.size.l, textAlign: 'center' },
});
const large = mergeStyleSheet([
  normal,
  {
    buttons: { flexDirection: 'column-reverse', marginTop: 0 },
    kana: { flexGrow: 0, flexBasis: 'auto' },
    cell: { width: '50%' },
    button: { height: 74 },
    all: { width: 'auto', height: 60 },
    letter: { fontSize: PunchLargeFontSize.xxxl },
    allText: { fontSize: PunchLargeFontSize.xxl },
  },
]);
