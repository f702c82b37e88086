import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PunchWay } from '@/common/constant';
import { DateTime, mergeStyleSheet, useResponsiveStyles } from '@/features/station';
import { usePunchSound } from '../../localSetting';
import type { PunchOption } from '../../types';
import { kioskCard } from './kioskCard';
import { PunchManualKids } from './PunchManualKids';
import { ALL_INDEX, allKids, PunchManualSearch } from './PunchManualSearch';
import { PunchQRCodeImg } from './PunchQRCodeImg';

/** Parents without their phone look for their kid by the first letter. */
export function PunchManual({ punchOption }: { punchOption?: PunchOption }) {
  const [searchIndex, setSearchIndex] = useState<number | undefined>(ALL_INDEX);
  const [punchKidsBody, setPunchKidsBody] = useState(allKids);
  const playSound = usePunchSound();
  const styles = useResponsiveStyles({ normal, large });
  const isSearching = searchIndex !== undefined;
  const isCodeShown =
    !isSearching && punchOption !== undefined && punchOption.punchWay !== PunchWay.Manual;

  return (
    <View style={styles.panel}>
      <View style={[kioskCard, styles.card, isCodeShown && styles.wideCard]}>
        <ScrollView
          contentContainerStyle={styles.search}
          showsVerticalScrollIndicator={false}
          style={styles.searchFrame}
        >
          <DateTime containerStyle={styles.clock} />
          <PunchManualSearch {...{ searchIndex, setSearchIndex, setPunchKidsBody }} />
        </ScrollView>
        {isCodeShown && (
          <View style={styles.code}>
            <PunchQRCodeImg style={styles.picture} />
          </View>
        )}
      </View>
      {isSearching && <PunchManualKids handleSound={playSound} punchKidsBody={punchKidsBody} />}
    </View>
  );
}

const normal = StyleSheet.create({
  panel: { flex: 1 },
  card: { margin: 16, marginBottom: 0 },
  wideCard: {},
  searchFrame: { flexGrow: 0 },
  search: { paddingHorizontal: 10, paddingVertical: 14 },
  clock: {},
  code: { alignItems: 'center', paddingTop: 8, paddingBottom: 24 },
  picture: {},
});
const large = mergeStyleSheet([
  normal,
  {
    panel: { flexDirection: 'row' },
    card: {
      flexDirection: 'row',
      alignSelf: 'flex-start',
      maxHeight: '94%',
      margin: 20,
      marginRight: 15,
    },
    wideCard: { flex: 1, marginRight: 20 },
    searchFrame: { width: 200 },
    // The date takes the whole width of the column.
    clock: { marginHorizontal: -10 },
    code: { flex: 1, justifyContent: 'center', padding: 24 },
    picture: { maxWidth: '100%', maxHeight: '100%' },
  },
]);
