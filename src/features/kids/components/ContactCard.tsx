import { StyleSheet, View } from 'react-native';
import { FieldGroup, FieldRow, fieldRowStyle } from '@/components/Card';
import { type GlyphName, Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { openLink } from '@/core/openLink';
import type { KidContact } from '@/core/records/kids';
import { i18nKeys } from '@/i18n';
import { useHideInfZt } from '../queries';

/** Somebody to call or write to about a kid. */
export function ContactCard({ contact, relation }: { contact: KidContact; relation?: string }) {
  const { name, isEmergency, phone, email } = contact;
  const hideInfZt = useHideInfZt();
  return (
    <FieldGroup>
      <View style={[fieldRowStyle, styles.title]}>
        {!!relation && <Text variant="title">{relation}</Text>}
        <Text style={styles.name} variant="row">
          {name}
        </Text>
        {!!isEmergency && (
          <Text style={styles.emergency}>{i18nKeys.KID_MANAGEMENT_TEXT_IS_EMERGENCY}</Text>
        )}
      </View>
      {hideInfZt ? (
        <FieldRow isBelow value={i18nKeys.QK_HIDE_DISPLAY} />
      ) : (
        <>
          <ContactTypeItem icon="zp-phone" label={i18nKeys.QK_PHONE} scheme="tel" value={phone} />
          <ContactTypeItem
            icon="zt-certification-category1"
            label={i18nKeys.QK_EMAIL}
            scheme="mailto"
            value={email}
          />
        </>
      )}
    </FieldGroup>
  );
}

interface ContactTypeItemProps {
  /** A text key. */
  label: string;
  icon: GlyphName;
  scheme: 'tel' | 'mailto';
  value?: string | null;
}

function ContactTypeItem({ label, icon, scheme, value }: ContactTypeItemProps) {
  if (!value) return null;
  return (
    <FieldRow label={label} onPress={() => openLink(`${scheme}:${value}`)}>
      <View style={styles.link}>
        <Icon color={colors.text.link} name={icon} size={font.size.l} />
        <Text style={styles.address}>{value}</Text>
      </View>
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  title: { flexWrap: 'wrap', columnGap: 10 },
  name: { flexShrink: 1 },
  emergency: {
    paddingHorizontal: 8,
    borderRadius: 10,
    color: colors.text.inverse,
    backgroundColor: colors.text.error,
    fontSize: font.size.s,
    lineHeight: 20,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  address: { flexShrink: 1, minWidth: 0, color: colors.text.link, fontSize: font.size.l },
});
