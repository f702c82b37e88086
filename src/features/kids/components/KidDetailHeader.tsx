import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Card } from '@/components/Card';
import { KidAvatar } from '@/components/KidAvatar';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { Gender, getKidDisplayName, type LightKidRecord } from '@/core/records/kids';
import { i18nKeys } from '@/i18n';

interface KidDetailHeaderProps {
  /** Absent while it loads. */
  kid?: LightKidRecord & { kidStatus?: string };
  customizeStyle?: StyleProp<ViewStyle>;
}

/** Who it is. */
export const KidDetailHeader = ({ kid, customizeStyle }: KidDetailHeaderProps) => (
  <Card style={[styles.card, customizeStyle]}>
    <KidAvatar avatar={kid?.avatar} gender={kid?.gender ?? undefined} size={50} />
    <View style={styles.content}>
      <View style={styles.line}>
        {!!kid?.kidJP?.furiGana && (
          <Text numberOfLines={1} style={styles.reading} variant="note">
            {kid.kidJP.furiGana}
          </Text>
        )}
        {!!kid?.kidStatus && <Text style={styles.status}>{kid.kidStatus}</Text>}
      </View>
      <Text numberOfLines={1} variant="title">
        {getKidDisplayName(kid?.name, kid?.nickName)}
      </Text>
      <ManageNoAndGender gender={kid?.gender} manageNo={kid?.manageNo} />
    </View>
  </Card>
);

const genderTexts = new Map<unknown, string>([
  [Gender.Male, i18nKeys.QK_GENDER_MAN],
  [Gender.Female, i18nKeys.QK_GENDER_WOMAN],
]);

/** A longer number leaves no room beside it. */
const LONGEST_BESIDE = 10;

function ManageNoAndGender({ manageNo, gender }: Pick<LightKidRecord, 'manageNo' | 'gender'>) {
  const texts = [manageNo, genderTexts.get(gender)].filter(Boolean);
  if (texts.length === 0) return null;
  const isBeside = (manageNo ?? '').length <= LONGEST_BESIDE;
  return (
    <View style={isBeside && styles.beside}>
      {texts.map((text, index) => (
        <Text key={index} variant="note">
          {text}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  content: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reading: { flexShrink: 1 },
  status: {
    flexShrink: 0,
    marginLeft: 'auto',
    paddingHorizontal: 10,
    borderRadius: 11,
    color: colors.text.secondary,
    backgroundColor: colors.background.blueItem,
    fontSize: font.size.s,
    lineHeight: 22,
  },
  beside: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
});
