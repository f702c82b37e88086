import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/Icon';
import { KidAvatar } from '@/components/KidAvatar';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { openLink } from '@/core/openLink';
import { getKidDisplayName } from '@/core/records/kids';
import { i18nKeys } from '@/i18n';
import type { ReceiverWithPhone } from '../receivers';
import { Tag } from './Tag';

interface LinkPhoneIconProps {
  phoneNumber: string;
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** Calls a number. */
export const LinkPhoneIcon = ({
  phoneNumber,
  size = 24,
  containerStyle,
  iconStyle,
}: LinkPhoneIconProps) =>
  phoneNumber !== '' && (
    <Pressable
      accessibilityLabel={phoneNumber}
      accessibilityRole="button"
      hitSlop={12}
      onPress={() => openLink(`tel:${phoneNumber}`)}
      style={containerStyle}
    >
      <Icon color={colors.ui.primary} name="zp-phone" size={size} style={iconStyle} />
    </Pressable>
  );

interface ReceiveListItemProps {
  detail: ReceiverWithPhone;
  /** The institution keeps the phone numbers to itself. */
  hideInfZt: boolean;
}

export function ReceiveListItem({ detail, hideInfZt }: ReceiveListItemProps) {
  const { kidName, nickName, kidAvatar, gender, phone, isSeal } = detail;
  return (
    <View style={styles.row}>
      <KidAvatar avatar={kidAvatar} gender={gender ?? undefined} size={40} />
      <View style={styles.texts}>
        <Text numberOfLines={2} variant="row">
          {getKidDisplayName(kidName, nickName) || i18nKeys.NOTICE_KID_DELETED}
        </Text>
        {(hideInfZt || phone !== '') && (
          <View style={styles.phone}>
            <Text numberOfLines={1} style={styles.number} variant="note">
              {hideInfZt ? i18nKeys.QK_HIDE_DISPLAY : phone}
            </Text>
            {!hideInfZt && <LinkPhoneIcon phoneNumber={phone} size={20} />}
          </View>
        )}
      </View>
      {isSeal ? (
        <Tag color={colors.ui.secondary} textColor={colors.text.primary}>
          {i18nKeys.QK_READ}
        </Tag>
      ) : (
        <Tag color={colors.text.error}>{i18nKeys.QK_UNREAD}</Tag>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
  texts: { flex: 1, gap: 4 },
  phone: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  number: { flexShrink: 1 },
});
