import { useImperativeHandle, useState, type Ref } from 'react';
import { i18nKeys } from '@/i18n';
import { type MediaSelectorProps, MediaSelectorOverlay } from './MediaSelectorOverlay';
import type { MediaKind } from './MediaSelectorPanel';
import { QKCloudImageFilter } from './QKCloudImageFilter';
import { useQKCloudImages, useQKCloudVideos } from './queries';
import type { AlbumCondition, QKCloudImage, QKCloudVideo } from './types';

export interface QKCloudImageSelectorHandle {
  clearFilter(): void;
}

interface QKCloudImageSelectorOverlayProps extends MediaSelectorProps<QKCloudImage> {
  ref?: Ref<QKCloudImageSelectorHandle>;
}

const pictures: MediaKind<QKCloudImage> = {
  name: i18nKeys.TASK_ATTACHMENT_PHOTO,
  getId: ({ id }) => id,
  getPreviewImg: ({ thumbUrl, imageUrl }) => thumbUrl || imageUrl,
};

export function QKCloudImageSelectorOverlay({ ref, ...props }: QKCloudImageSelectorOverlayProps) {
  const [condition, setCondition] = useState<AlbumCondition>({});
  const query = useQKCloudImages(condition, props.isVisible);
  useImperativeHandle(ref, () => ({ clearFilter: () => setCondition({}) }), []);
  return (
    <MediaSelectorOverlay
      kind={pictures}
      dataList={query.data}
      query={query}
      filterComponent={
        <QKCloudImageFilter condition={condition} onConditionChange={setCondition} />
      }
      {...props}
    />
  );
}

const videos: MediaKind<QKCloudVideo> = {
  name: i18nKeys.MOMENT_SEND_MEDIA_TOTAL_COUNT_VIDEO,
  getId: ({ id }) => id,
  getPreviewImg: ({ thumb }) => thumb,
};

export function QKCloudVideoSelectorOverlay(props: MediaSelectorProps<QKCloudVideo>) {
  const query = useQKCloudVideos(props.isVisible, true);
  return <MediaSelectorOverlay kind={videos} dataList={query.data} query={query} {...props} />;
}
