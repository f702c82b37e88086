import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { PickedFile } from '@/features/files';
import { toErrorText } from './toErrorText';

export type Entry =
  | { calledBy: 'photoCallback' | 'fileCallback'; file: PickedFile[] }
  | { calledBy: 'errorCallback'; err: unknown };

export const LogEntry = ({ entry }: { entry: Entry }) => (
  <View style={styles.entry}>
    <Text style={styles.name}>{entry.calledBy}</Text>
    {'err' in entry ? (
      <Text>{toErrorText(entry.err)}</Text>
    ) : (
      <>
        <Text>{`返回数组类型；length = ${entry.file.length}`}</Text>
        {entry.file.map((file) => (
          <AttachInfo key={file.path} file={file} />
        ))}
      </>
    )}
  </View>
);

const AttachInfo = ({ file }: { file: PickedFile }) => (
  <View>
    <Text>{file.fileName}</Text>
    {Object.entries(file).map(([member, value]) => (
      <Text key={member}>
        {`${member} : `}
        <Text style={styles.value}>{JSON.stringify(value)}</Text>
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  entry: { gap: 6, padding: 10, borderWidth: 1, borderRadius: 8, borderColor: colors.line.primary },
  name: { fontWeight: font.weight.bold },
  value: { fontSize: font.size.s, color: colors.text.third },
});
