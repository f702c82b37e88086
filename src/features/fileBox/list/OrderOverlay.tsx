/*
 * Lets the teacher pick a sort order in a sheet and stores it per teacher. The choice is a draft
 * in local state while the sheet is open; only OK dispatches it to the store, from which
 * useOrderKey reads the key in force.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, SheetRow } from '@/components/BottomSheet';
import { Icon } from '@/components/Icon';
import { HeaderIcon } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { qkFileBoxSlice, useDispatch } from '@/core/store';
import { useInstitutionBaseInfo } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { type OrderKeyEnum, QK_FILE_BOX_SORT_KEY_LIST } from '../constants';
import { useOrderKey } from '../useOrderKey';

/** The header's glyph with the sheet on which the teacher chooses the order of all files. */
export function OrderOverlay() {
  const dispatch = useDispatch();
  const teacherId = useInstitutionBaseInfo()?.teacherId;
  const storedKey = useOrderKey();
  // The stored key is used as the initial value on the first render only; later changes in the
  // store do not reach the draft by themselves.
  const [orderedKey, setOrderedKey] = useState(storedKey);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  function open() {
    // Starts the draft afresh from the store. Without this, a choice that was ticked and then
    // cancelled would still be marked at the next opening.
    setOrderedKey(storedKey);
    setIsOpen(true);
  }
  function save() {
    // The order is saved under a teacher's id, so without one nothing is dispatched and the sheet
    // just closes. An id of 0 would still be saved, as only undefined is ruled out.
    if (teacherId !== undefined) {
      dispatch(qkFileBoxSlice.actions.saveOrderKey({ teacherId, orderKey: orderedKey }));
    }
    close();
  }
  return (
    <>
      <HeaderIcon
        accessibilityLabel={i18nKeys.QK_FILE_BOX_SORT_TITLE}
        name="zt-sort"
        onPress={open}
      />
      <BottomSheet
        isVisible={isOpen}
        onClose={close}
        onOk={save}
        picture={<Icon color="#9DC2EF" name="zt-sort" size={22} />}
        title={
          <>
            <Text accessibilityRole="header" variant="title">
              {i18nKeys.QK_FILE_BOX_SORT_TITLE}
            </Text>
            <Text style={styles.note}>{i18nKeys.QK_FILE_BOX_SORT_TITLE_DESC}</Text>
          </>
        }
      >
        <OrderItemList orderedKey={orderedKey} setOrderedKey={setOrderedKey} />
      </BottomSheet>
    </>
  );
}

interface OrderItemListProps {
  orderedKey: OrderKeyEnum;
  setOrderedKey: (key: OrderKeyEnum) => void;
}

/**
 * Holds no state of its own: the mark follows orderedKey, and a press only reports the key, so
 * exactly the row whose key equals the draft is chosen.
 */
const OrderItemList = ({ orderedKey, setOrderedKey }: OrderItemListProps) => (
  <View accessibilityRole="radiogroup">
    {QK_FILE_BOX_SORT_KEY_LIST.map(({ key, text }) => (
      <SheetRow
        key={key}
        isChosen={key === orderedKey}
        onPress={() => setOrderedKey(key)}
        title={text}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  note: { color: colors.text.third, fontSize: font.size.xs },
});
