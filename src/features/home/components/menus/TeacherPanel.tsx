import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { shadow } from '@/components/shadow';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

/** Sets the staff's own matters apart from the kids'. */
export const TeacherPanel = ({ children }: PropsWithChildren) => (
  <View style={styles.panel}>
    <View style={styles.titleRow}>
      <View style={styles.label}>
        <Text style={styles.title}>{i18nKeys.HOME_TEACHER_PANEL_LABEL}</Text>
        <View style={styles.tag}>
          <Text style={styles.tagText}>Beta</Text>
        </View>
      </View>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 10,
    backgroundColor: colors.background.primary,
    overflow: 'hidden',
    ...shadow,
  },
  titleRow: { flexDirection: 'row', marginBottom: 10 },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderBottomRightRadius: 10,
    backgroundColor: colors.background.blueItem,
  },
  title: { color: colors.text.primaryBlue },
  tag: {
    height: 16,
    marginBottom: -2,
    marginLeft: 5,
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: colors.ui.orange,
  },
  tagText: { color: colors.text.inverse, fontSize: font.size.xs, lineHeight: 16 },
});
