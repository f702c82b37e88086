import { StyleSheet } from 'react-native';
import { ApplySnapType } from '@/common/constant';
import { Icon } from '@/components/Icon';
import { KidAvatar } from '@/components/KidAvatar';
import { ListItem } from '@/components/ListItem';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { KidNameAndFuriGanaCell } from '../../../components/KidNameAndFuriGanaCell';
import { useApplyPermission } from '../../../queries';
import { APPLY_SNAP_INCLUDE_MONTH_BG_COLOR } from '../../../statuses';
import type { ApplySnapRow } from '../../../types';
import { FooterElement } from './FooterElement';
import { HeaderElement } from './HeaderElement';
import { SubtitleElement } from './SubtitleElement';

interface SnapItemProps {
  item: ApplySnapRow;
  recordId: number;
}

/** The application of one kid. */
export function SnapItem({ item, recordId }: SnapItemProps) {
  const navigation = useNavigation();
  const { canApply } = useApplyPermission();
  const { kidName, kidFuriGana, kidGender, kidAvatar } = item;
  return (
    <ListItem
      // The list reuses its rows: each application has its own decisions.
      footerElement={canApply && <FooterElement key={item.id} item={item} recordId={recordId} />}
      headerElement={<HeaderElement item={item} />}
      item={item}
      itemWrapperStyle={item.snapType !== ApplySnapType.DaySnap && styles.monthly}
      leftElement={
        <KidAvatar avatar={kidAvatar ?? undefined} gender={kidGender ?? undefined} size={40} />
      }
      onPress={({ id, isDaySnap }) => navigation.navigate('applySnap', { id, isDaySnap })}
      rightElement={<Icon color={colors.icon.primary} name="zt-details" size={24} />}
      subtitleElement={<SubtitleElement item={item} />}
      titleElement={
        <KidNameAndFuriGanaCell
          furiGana={kidFuriGana}
          name={kidName}
          nameStyle={styles.name}
          style={styles.title}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  monthly: { backgroundColor: APPLY_SNAP_INCLUDE_MONTH_BG_COLOR },
  // The stamp hangs there.
  title: { paddingRight: 50 },
  name: { fontSize: font.size.l, fontWeight: font.weight.bold },
});
