import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { ProgressBar } from '@/components/ProgressBar';
import { Text } from '@/components/Text';
import { colors, column } from '@/components/tokens';
import { FileSelector, type FileSelectorHandle } from '@/features/files';
import {
  ChoiceVideoQuality,
  type TransferVideo,
  useVideoTransfer,
  VideoQuality,
} from '@/features/moment';
import { i18nKeys } from '@/i18n';
import { getTarget } from './testContainer';
import { toErrorText } from './toErrorText';

const red = { backgroundColor: colors.text.error };

export function TransferDemo() {
  const selector = useRef<FileSelectorHandle>(null);
  const [limit, setLimit] = useState(300);
  const [quality, setQuality] = useState<VideoQuality>(VideoQuality.Q480p);
  const [video, setVideo] = useState<TransferVideo>();
  const [isTransferring, setIsTransferring] = useState(false);
  const [isDone, setIsDone] = useState(false);
  const [progress, setProgress] = useState(0);
  const [result, setResult] = useState('');

  const showError = (error: unknown) => setResult(`Error: ${toErrorText(error)}`);
  const { takeVideo, selectVideo } = useVideoTransfer({
    videoCallback(picked) {
      setVideo(picked);
      setResult(`Success: ${JSON.stringify(picked)}`);
    },
    errorCallback: showError,
  });

  async function transfer({ transcodeAndUploadToAzure }: TransferVideo) {
    setIsTransferring(true);
    try {
      const targets = [getTarget('.mp4'), getTarget('.png')] as const;
      const sent = await transcodeAndUploadToAzure(...targets, quality, setProgress);
      setResult(`Success: ${JSON.stringify(sent)}`);
      setIsDone(true);
    } catch (error) {
      showError(error);
    }
    setIsTransferring(false);
  }
  function reset() {
    setVideo(undefined);
    setIsDone(false);
    setProgress(0);
    setResult('');
  }

  const picture = video && (
    <Image resizeMode="contain" source={{ uri: video.path }} style={styles.picture} />
  );
  if (video && isTransferring) {
    return (
      <ScrollView contentContainerStyle={[column.page, styles.page]}>
        {picture}
        <Button containerStyle={red} onPress={video.cancelTranscodeAndUpload} title="cancel" />
        <Text>{`Progress: ${Math.round(progress)}`}</Text>
        <ProgressBar showSummary={false} total={100} value={progress} />
      </ScrollView>
    );
  }
  return (
    <ScrollView
      contentContainerStyle={[column.page, styles.page]}
      keyboardShouldPersistTaps="handled"
    >
      {video ? (
        <>
          <Button containerStyle={red} onPress={reset} title="Reset" />
          {!isDone && <Button onPress={() => void transfer(video)} title="transfer" />}
        </>
      ) : (
        <>
          <Input
            accessibilityLabel="limit"
            keyboardType="numeric"
            onChangeText={(text) => setLimit(Number(text))}
            value={String(limit)}
          />
          <ChoiceVideoQuality onChangeQuality={setQuality} videoQuality={quality} />
          <Button onPress={() => selector.current?.open()} title="Pick/Take a video" />
        </>
      )}
      {result !== '' && <Text>{`Result: ${result}`}</Text>}
      {picture}
      <FileSelector
        errorCallback={showError}
        options={[
          {
            key: 'takeVideo',
            text: i18nKeys.FILE_ACTION_TAKE_VIDEO,
            onPress: () => void takeVideo(limit),
          },
          {
            key: 'selectVideo',
            text: i18nKeys.FILE_ACTION_SELECT_VIDEO,
            onPress: () => void selectVideo(limit),
          },
        ]}
        ref={selector}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 15, gap: 15 },
  picture: { alignSelf: 'center', width: 300, maxWidth: '100%', height: 300 },
});
