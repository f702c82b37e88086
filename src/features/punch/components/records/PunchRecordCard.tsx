import { StyleSheet, View } from 'react-native';
import { kidCodeFormatter } from '@/common/text';
import { Button } from '@/components/Button';
import { KidAvatar } from '@/components/KidAvatar';
import { ListItem } from '@/components/ListItem';
import { LabelledText, Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { PunchRecordRow } from '../../types';

interface PunchRecordCardProps {
  row: PunchRecordRow;
  /** What stands below a time, by the id of its guardian. */
  guardians: Record<number, string | undefined>;
  /** Without it the times cannot be corrected. */
  onEdit?: (row: PunchRecordRow) => void;
}

export function PunchRecordCard({ row, guardians, onEdit }: PunchRecordCardProps) {
  const { name, code, gradeName, classType, className, avatar, gender } = row;
  return (
    <ListItem
      // Below the button too, or a phone has no room for two columns.
      footerElement={
        <View style={styles.times}>
          <PunchTime
            guardian={guardians[row.goSchoolGuardianId ?? 0]}
            label={i18nKeys.PUNCH_GO_SCHOOL}
            time={row.goSchoolPunchTime}
          />
          <PunchTime
            guardian={guardians[row.leaveSchoolGuardianId ?? 0]}
            label={i18nKeys.PUNCH_LEAVE_SCHOOL}
            time={row.leaveSchoolPunchTime}
          />
        </View>
      }
      item={row}
      leftElement={<KidAvatar avatar={avatar} gender={gender} size={26} />}
      rightElement={
        onEdit && <Button onPress={() => onEdit(row)} title={i18nKeys.QK_MODIFY} type="outline" />
      }
      titleElement={
        <View>
          <Text variant="title">{code ? `${name}(${kidCodeFormatter(code)})` : name}</Text>
          {!!gradeName && (
            <Text style={styles.place} variant="note">
              {`${gradeName} ${classType === 1 ? (className ?? '') : ''}`}
            </Text>
          )}
        </View>
      }
    />
  );
}

interface PunchTimeProps {
  label: string;
  time: string | null | undefined;
  guardian: string | undefined;
}

const PunchTime = ({ label, time, guardian }: PunchTimeProps) => (
  <View style={styles.time}>
    <LabelledText label={label} style={styles.digits} value={time?.slice(0, 5)} />
    {!!time && !!guardian && (
      <Text style={styles.place} variant="note">
        {guardian}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  place: { marginTop: 2, color: colors.text.secondary },
  times: {
    flexDirection: 'row',
    gap: 8,
    marginTop: 10,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  time: { flex: 1 },
  digits: { fontVariant: ['tabular-nums'] },
});
