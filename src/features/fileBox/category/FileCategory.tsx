/*
 * Stacks the summary of a category: its name, its status badge, its period and its scope. Period
 * and scope get the same detail style from here, so that they look alike, and the caller can size
 * the block through containerStyle.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { FileBoxCategory } from '../types';
import { CategoryStatus } from './CategoryStatus';
import { PublicPeriod } from './PublicPeriod';
import { PublicScope } from './PublicScope';

interface FileCategoryProps {
  category: FileBoxCategory;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * One bound is enough for the period line to appear, so a category with only an end time still has
 * it. The line is left out when both are null or missing.
 */
export function FileCategory({ category, containerStyle }: FileCategoryProps) {
  const { name, status, publicStartTime, publicEndTime, publicType, classList, clubList } =
    category;
  return (
    <View style={[styles.block, containerStyle]}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <CategoryStatus status={status} />
      {(publicStartTime || publicEndTime) && (
        <PublicPeriod
          publicEndTime={publicEndTime}
          publicStartTime={publicStartTime}
          textStyle={styles.detail}
        />
      )}
      <PublicScope
        classList={classList}
        clubList={clubList}
        publicType={publicType}
        textStyle={styles.detail}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 3 },
  name: { fontWeight: font.weight.bold },
  detail: { color: colors.text.secondary, fontSize: font.size.xs },
});
