import { useState } from 'react';
import { useAlert } from '@/components/alerts';
import { ListButton } from '@/components/Button';
import { Card, FieldGroup, FieldRow } from '@/components/Card';
import { Page } from '@/components/Page';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';

const longText =
  '9月から延長保育を利用する予定です。お迎えは祖母が来ることもあるので、引き渡しの前に名前を確認してください。';

export function Cards() {
  const alert = useAlert();
  const [isOn, setIsOn] = useState(true);
  return (
    <Page
      footer={<ListButton onPress={() => alert({ message: 'ListButton' })} title="ListButton" />}
      title="Cards"
    >
      <Card title="Card">
        <Text>{longText}</Text>
      </Card>
      <FieldGroup title="FieldGroup">
        <FieldRow label="クラス" value="ひまわり組" />
        <FieldRow label="メールアドレス" value="hanako.yamada-no-nagai-namae@example.jp" />
        <FieldRow label="備考" value={longText} />
        <FieldRow isBelow label="アレルギー" value="なし" />
        <FieldRow label="通知">
          <Switch accessibilityLabel="通知" onValueChange={setIsOn} value={isOn} />
        </FieldRow>
        <FieldRow label="園児" onPress={() => alert({ message: 'FieldRow' })} value="山田 花子" />
      </FieldGroup>
    </Page>
  );
}
