import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderIcon } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { qkFileBoxSlice, useDispatch } from '@/core/store';
import { useInstitutionBaseInfo } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { OverlayContainer } from '../sheet';
import { OrderItemList } from './OrderItemList';
import { useOrderKey } from './useOrderKey';

/** The header's glyph with the sheet on which the teacher chooses the order of all files. */
export function OrderOverlay() {
  const dispatch = useDispatch();
  const teacherId = useInstitutionBaseInfo()?.teacherId;
  const storedKey = useOrderKey();
  const [orderedKey, setOrderedKey] = useState(storedKey);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  function open() {
    setOrderedKey(storedKey);
    setIsOpen(true);
  }
  function save() {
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
      <OverlayContainer
        containerStyle={styles.sheet}
        onClose={close}
        onOk={save}
        titleComponent={
          <>
            <Text accessibilityRole="header" style={styles.title}>
              {i18nKeys.QK_FILE_BOX_SORT_TITLE}
            </Text>
            <Text style={styles.note}>{i18nKeys.QK_FILE_BOX_SORT_TITLE_DESC}</Text>
          </>
        }
        titleIconName="zt-sort"
        visible={isOpen}
      >
        <View>
          <OrderItemList orderedKey={orderedKey} setOrderedKey={setOrderedKey} />
        </View>
      </OverlayContainer>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 275 },
  title: { fontSize: font.size.l, fontWeight: font.weight.bold },
  note: { color: colors.text.third, fontSize: font.size.xs },
});
