import { StyleSheet, View } from 'react-native';
import { KidSelector } from '@/components/selectors/KidSelector';
import { MultipleClassSelector } from '@/components/selectors/MultipleClassSelector';
import { ReceiverKind, receiverRowStyle } from '@/components/selectors/ReceiverKind';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { ReceiveType } from '../types';
import type { MomentForm } from './momentForm';

const receiveTypes = [
  { value: ReceiveType.Coc, label: i18nKeys.QK_RECEIVETYPE_CLASS },
  { value: ReceiveType.Kid, label: i18nKeys.QK_RECEIVETYPE_KID },
];

interface ReceiversProps {
  form: MomentForm;
  onChange: (changes: Partial<MomentForm>) => void;
}

/** Whose families get the moment: those of whole classes and clubs, or of single kids. */
export const Receivers = ({
  form: { receiveType, multipleSelectedClass, kids },
  onChange,
}: ReceiversProps) => (
  <View style={styles.group}>
    <ReceiverKind
      kind={receiveType}
      kinds={receiveTypes}
      onChange={(chosen) => onChange({ receiveType: chosen })}
      title={i18nKeys.QK_SEND_TO}
    />
    {receiveType === ReceiveType.Coc ? (
      <MultipleClassSelector
        chooseRowStyle={receiverRowStyle}
        onSelectedChange={(cocs) => onChange({ multipleSelectedClass: cocs })}
        selected={multipleSelectedClass}
        showResult
      />
    ) : (
      <KidSelector
        chooseRowStyle={receiverRowStyle}
        hasSelectAll
        onSelectedChange={(chosen) => onChange({ kids: chosen })}
        selected={kids}
        showResult
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  group: { backgroundColor: colors.background.primary },
});
