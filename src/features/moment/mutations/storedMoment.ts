import { layEntries } from '@/common/changes';
import { isStoredSince } from '@/common/dates';
import { isSame } from '@/common/isSame';
import { Refusal } from '@/core/http';
import { getMomentById, getMomentList } from '../api';
import { type MomentForm, toMomentForm } from '../editor/momentForm';
import { isQKCloudImage } from '../moments';
import type { MomentRecord, NewMoment } from '../types';

export interface Edit {
  form: MomentForm;
  /** The form before it was changed, and what was changed in it. */
  opened: MomentForm;
  changes: Partial<MomentForm>;
}

/**
 * What was changed over the newest state of the draft, on which a colleague may work as well. A photo that
 * they have taken out stays away.
 */
export async function renewDraft(id: string, { form, opened, changes }: Edit): Promise<MomentForm> {
  const stored = await getMomentById(id);
  if (!stored) throw new Refusal({ msgKey: 'DRAFR_BE_DELETEED' });
  if (!stored.isDraft) throw new Refusal({ msgKey: 'DRAFT_BE_SENDED' });
  const newest = toMomentForm(stored);
  const hasVideo = [newest, form].some(({ media }) => media.videos.length > 0);
  if (!changes.media || hasVideo) return { ...newest, ...changes };
  const images = layEntries(newest.media.images, opened.media.images, form.media.images, (image) =>
    isQKCloudImage(image) ? image.id : image,
  );
  return { ...newest, ...changes, media: { images, videos: [] } };
}

type Content = Pick<MomentRecord, 'images' | 'videos' | 'kids4Sending' | 'remark'>;

const toIds = (list: readonly { id: number }[]) => list.map(({ id }) => id);
const toContent = ({ images, videos, kids4Sending, remark }: Content) => ({
  media: toIds([...images, ...videos]),
  kids: toIds(kids4Sending).toSorted((a, b) => a - b),
  remark,
});

/** Whether the new moment has been taken since then, though no answer came: families must not get it twice. */
export async function hasArrived(moment: NewMoment, since: number): Promise<boolean> {
  const drafts = moment.isDraft ? { isDraft: true as const } : {};
  const newest = await getMomentList({ cocId: 0, kidIds: [], page: 0, pageSize: 10, ...drafts });
  return newest.some(
    (stored) =>
      stored.sender.teacherId === moment.sender.teacherId &&
      isStoredSince(stored.createAt, since) &&
      isSame(toContent(stored), toContent(moment)),
  );
}
