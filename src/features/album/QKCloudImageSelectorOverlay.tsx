import { useImperativeHandle, useState, type Ref } from 'react';
import { i18nKeys } from '@/i18n';
import type { MediaKind } from './MediaSelectorPanel';
import { type MediaSelectorProps, MeidaSelectorOverlay } from './MeidaSelectorOverlay';
import { QKCloudImageFilter } from './QKCloudImageFilter';
import { useQKCloudImages } from './queries';
import type { AlbumCondition, QKCloudImage } from './types';

export interface QKCloudImageSelectorHandle {
  clearFilter(): void;
}

interface QKCloudImageSelectorOverlayProps extends MediaSelectorProps<QKCloudImage> {
  ref?: Ref<QKCloudImageSelectorHandle>;
}

const kind: MediaKind<QKCloudImage> = {
  name: i18nKeys.TASK_ATTACHMENT_PHOTO,
  getId: ({ id }) => id,
  getPreviewImg: ({ thumbUrl, imageUrl }) => thumbUrl || imageUrl,
};

export function QKCloudImageSelectorOverlay({ ref, ...props }: QKCloudImageSelectorOverlayProps) {
  const [condition, setCondition] = useState<AlbumCondition>({});
  const query = useQKCloudImages(condition, props.isVisible);
  useImperativeHandle(ref, () => ({ clearFilter: () => setCondition({}) }), []);
  return (
    <MeidaSelectorOverlay
      kind={kind}
      dataList={query.data}
      query={query}
      filterComponent={
        <QKCloudImageFilter condition={condition} onConditionChange={setCondition} />
      }
      {...props}
    />
  );
}
