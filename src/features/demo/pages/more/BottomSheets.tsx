import { useState } from 'react';
import { useAlert, useConfirm } from '@/components/alerts';
import { BottomSheet, SheetRow } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { colors } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';

const orders = ['新しい順', '古い順', '名前順'];

export function BottomSheets() {
  const alert = useAlert();
  const confirm = useConfirm('BottomSheets', '削除しますか？');
  const [opened, setOpened] = useState<'menu' | 'choice' | 'long'>();
  const [order, setOrder] = useState(orders[0]);
  const close = () => setOpened(undefined);
  return (
    <DemoPage title="BottomSheets">
      <Button onPress={() => setOpened('menu')} title="Menu" />
      <Button onPress={() => setOpened('choice')} title="Choice" />
      <Button onPress={() => setOpened('long')} title="Long" />
      <BottomSheet icon="zt-folder" isVisible={opened === 'menu'} onClose={close} title="園だより">
        <SheetRow icon="zt-download" onPress={close} title="ダウンロード" />
        <SheetRow icon="zt-move-to" onPress={() => alert({ message: '移動' })} title="移動" />
        <SheetRow
          color={colors.text.delete}
          icon="delete2"
          onPress={() => confirm(close)}
          title="削除"
        />
      </BottomSheet>
      <BottomSheet
        icon="zt-sort"
        isVisible={opened === 'choice'}
        onClose={close}
        onOk={close}
        title="並び替え"
      >
        {orders.map((name) => (
          <SheetRow
            isChosen={name === order}
            key={name}
            onPress={() => setOrder(name)}
            title={name}
          />
        ))}
      </BottomSheet>
      <BottomSheet isVisible={opened === 'long'} onClose={close} onOk={close} title="Long">
        {Array.from({ length: 30 }, (_, index) => (
          <SheetRow key={index} onPress={close} title={`${index + 1}`} />
        ))}
      </BottomSheet>
    </DemoPage>
  );
}
