import { i18nKeys } from '@/i18n';
import type { MediaKind } from './MediaSelectorPanel';
import { type MediaSelectorProps, MeidaSelectorOverlay } from './MeidaSelectorOverlay';
import { useQKCloudVideos } from './queries';
import type { QKCloudVideo } from './types';

const kind: MediaKind<QKCloudVideo> = {
  name: i18nKeys.MOMENT_SEND_MEDIA_TOTAL_COUNT_VIDEO,
  getId: ({ id }) => id,
  getPreviewImg: ({ thumb }) => thumb,
};

export function QKCloudVideoSelectorOverlay(props: MediaSelectorProps<QKCloudVideo>) {
  const query = useQKCloudVideos(props.isVisible, true);
  return <MeidaSelectorOverlay kind={kind} dataList={query.data} query={query} {...props} />;
}
