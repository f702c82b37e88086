import { useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { getFileExt } from '@/common/files';
import { getReadableFileSize } from '@/common/fileSizes';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { FileSelector, type FileSelectorHandle, resizeImage } from '@/features/files';
import { alert } from '@/platform/alert';
import type { ResizedImage } from '@/platform/imageResizer/types';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { firstChoice, ResizeOptions } from '../../testers/ResizeOptions';

export function ResizeImage() {
  const selector = useRef<FileSelectorHandle>(null);
  const [source, setSource] = useState('');
  const [choice, setChoice] = useState(firstChoice);
  const [result, setResult] = useState<ResizedImage>();

  async function resize() {
    const { format, width, height, quality, mode, onlyScaleDown } = choice;
    const order = {
      uri: source,
      maxWidth: Number(width),
      maxHeight: Number(height),
      quality,
      format: format === 'default' ? undefined : format,
      options: { mode, onlyScaleDown },
    };
    setResult(undefined);
    try {
      setResult(await resizeImage(order));
    } catch {
      alert('Unable to resize the photo');
    }
  }

  return (
    <DemoPage title="图片 resize">
      <Text style={styles.step}>step 1 ：选择图片</Text>
      <Button onPress={() => selector.current?.open()} title="file selector" />
      <FileSelector
        options={['takePhoto', 'selectPhoto']}
        photoCallback={([photo]) => photo && setSource(photo.path)}
        ref={selector}
      />
      <DemoSection>
        <Text>This is the original image:</Text>
        {source !== '' && <Picture uri={source} />}
      </DemoSection>

      <Text style={styles.step}>step 2 ：配置目标图片参数</Text>
      <Text>Resized image:</Text>
      <ResizeOptions choice={choice} onChange={setChoice} />

      <Text style={styles.step}>step 3 ：生成图片</Text>
      <Button
        disabled={source === ''}
        onPress={() => void resize()}
        title="Click me to resize the image"
      />
      {result && (
        <DemoSection>
          <Picture uri={result.uri} />
          <Text>
            {`Width: ${result.width} Height: ${result.height} size: ${getReadableFileSize(result.size)} type:${getFileExt(result.path)}`}
          </Text>
        </DemoSection>
      )}
    </DemoPage>
  );
}

const Picture = ({ uri }: { uri: string }) => (
  <Image resizeMode="contain" source={{ uri }} style={styles.picture} />
);

const styles = StyleSheet.create({
  step: { fontSize: font.size.l, fontWeight: font.weight.bold },
  picture: { height: 200 },
});
