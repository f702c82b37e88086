import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon } from '@/components/Icon';
import { KidAvatar } from '@/components/KidAvatar';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { getDaycareStateColor, getDaycareStateText, getKidClassCode } from '../../rules/states';
import type { DaycareListItem } from '../../types';
import type { CheckingStageInfo } from '../../useCheckStage';

interface DaycareItemProps {
  item: DaycareListItem;
  isSelectedAllClass: boolean;
  disabled: boolean;
  checkingStageInfo: CheckingStageInfo;
  onPress: (kid: DaycareListItem) => void;
}

/** A kid with the state of its record. */
export function DaycareItem({
  item,
  isSelectedAllClass,
  disabled,
  checkingStageInfo: { isChecking, kidId, daycareId },
  onPress,
}: DaycareItemProps) {
  // A kid may stand in the list more than once, and its record only there.
  const isChecked = isChecking && (daycareId ? item.daycareId === daycareId : item.id === kidId);
  return (
    <ListItem
      disabled={disabled}
      item={item}
      leftElement={<KidAvatar avatar={item.avatar} gender={item.gender ?? undefined} size={40} />}
      leftElementStyle="center"
      onPress={onPress}
      rightElement={
        isChecked ? (
          <ActivityIndicator />
        ) : (
          <View style={styles.right}>
            <Text
              style={[styles.badge, { backgroundColor: getDaycareStateColor(item.daycareState) }]}
            >
              {getDaycareStateText(item.daycareState)}
            </Text>
            <Icon color={colors.icon.secondary} name="zt-details" size={font.size.l} />
          </View>
        )
      }
      subtitleElement={<SubtitleCode {...item} isSelectedAllClass={isSelectedAllClass} />}
      titleElement={
        <Text numberOfLines={1} variant="title">
          {item.name}
        </Text>
      }
    />
  );
}

type SubtitleCodeProps = Pick<DaycareListItem, 'gradeName' | 'className' | 'code'> &
  Pick<DaycareItemProps, 'isSelectedAllClass'>;

/** The kid's number in the class, behind the class where several are listed. */
function SubtitleCode({ isSelectedAllClass, gradeName, className, code }: SubtitleCodeProps) {
  const codeText = getKidClassCode(isSelectedAllClass, code);
  const text = isSelectedAllClass
    ? [gradeName, className, codeText].filter(Boolean).join(' ')
    : codeText;
  return (
    text !== '' && (
      <Text style={styles.place} variant="note">
        {text}
      </Text>
    )
  );
}

const styles = StyleSheet.create({
  place: { marginTop: 4, fontSize: font.size.xs },
  right: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: {
    paddingHorizontal: 10,
    borderRadius: 12,
    color: colors.text.inverse,
    fontSize: font.size.s,
    lineHeight: 24,
    overflow: 'hidden',
  },
});
