import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { type OrderKeyEnum, QK_FILE_BOX_SORT_KEY_LIST } from '../constants';
import { ChoiceRow } from '../sheet';

interface OrderItemListProps {
  orderedKey: OrderKeyEnum;
  setOrderedKey: (key: OrderKeyEnum) => void;
}

export const OrderItemList = ({ orderedKey, setOrderedKey }: OrderItemListProps) => (
  <View accessibilityRole="radiogroup">
    {QK_FILE_BOX_SORT_KEY_LIST.map(({ key, text }) => (
      <ChoiceRow key={key} isChosen={key === orderedKey} onPress={() => setOrderedKey(key)}>
        <Text style={styles.text}>{text}</Text>
      </ChoiceRow>
    ))}
  </View>
);

const styles = StyleSheet.create({ text: { flex: 1, fontSize: font.size.l } });
