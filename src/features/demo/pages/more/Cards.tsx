import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAlert } from '@/components/alerts';
import { Button, ButtonPair, deleteTheme, ListButton } from '@/components/Button';
import { Card, FieldGroup, FieldRow } from '@/components/Card';
import { Page } from '@/components/Page';
import { Switch } from '@/components/Switch';
import { LabelledText, Text } from '@/components/Text';
import { TextArea } from '@/components/TextArea';

const longText =
  '9月から延長保育を利用する予定です。お迎えは祖母が来ることもあるので、引き渡しの前に名前を確認してください。';

export function Cards() {
  const alert = useAlert();
  const [isOn, setIsOn] = useState(true);
  const [text, setText] = useState('');
  return (
    <Page
      footer={<ListButton onPress={() => alert({ message: 'ListButton' })} title="ListButton" />}
      title="Cards"
    >
      <Card title="Card">
        <Text variant="title">variant="title"</Text>
        <Text variant="row">variant="row"</Text>
        <Text>{longText}</Text>
        <Text variant="note">variant="note"</Text>
        <LabelledText label="LabelledText" value={longText} />
      </Card>
      <FieldGroup title="FieldGroup">
        <FieldRow label="クラス" value="ひまわり組" />
        <FieldRow label="メールアドレス" value="hanako.yamada-no-nagai-namae@example.jp" />
        <FieldRow label="備考" value={longText} />
        <FieldRow isBelow label="アレルギー" value="なし" />
        <FieldRow label="通知">
          <Switch accessibilityLabel="通知" onValueChange={setIsOn} value={isOn} />
        </FieldRow>
        <FieldRow required label="とても長い名前の項目でもスイッチは右に残ります">
          <Switch accessibilityLabel="長い名前" onValueChange={setIsOn} value={isOn} />
        </FieldRow>
        <FieldRow required label="対象日" tips="休む日を選んでください" value="2026/06/10" />
        <FieldRow containerStyle={styles.indented} value="09:00 から 2 時間" />
        <FieldRow
          headerRight={<Button onPress={() => alert({ message: 'headerRight' })} title="追加" />}
          label="体温"
          tips="朝の体温"
          value="36.5 ℃"
        />
        <FieldRow isBelow label='TextArea place="row"'>
          <TextArea onChangeText={setText} place="row" value={text} />
        </FieldRow>
        <FieldRow label="園児" onPress={() => alert({ message: 'FieldRow' })} value="山田 花子" />
      </FieldGroup>
      <TextArea
        onChangeText={setText}
        place="card"
        placeholder='TextArea place="card"'
        value={text}
      />
      <ButtonPair
        cancelTheme={deleteTheme}
        cancelText="cancelText"
        okText="okText"
        onCancel={() => alert({ message: 'onCancel' })}
        onOk={() => alert({ message: 'onOk' })}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ indented: { marginLeft: 45 } });
