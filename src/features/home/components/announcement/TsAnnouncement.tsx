import { useState } from 'react';
import { getDateStr } from '@/common/dates';
import { useToday } from '@/core/hooks';
import { tsAnnouncementSlice, useDispatch, useSelector } from '@/core/store';
import { useTsAnnouncementQuery } from '../../queries';
import { Banner } from './Banner';
import { Modal } from './Modal';

/** Whether the announcement may show today, and the way to be rid of it until tomorrow. */
function useShowToday() {
  const dispatch = useDispatch();
  const today = getDateStr(useToday());
  const hiddenDay = useSelector((state) => state.tsAnnouncement.noMoreShowOfDay);
  return {
    showToday: hiddenDay !== today,
    noMoreShowToday: () => void dispatch(tsAnnouncementSlice.actions.set(today)),
  };
}

/** What the maker of the app has to tell every teacher. */
export function TsAnnouncement() {
  const { data } = useTsAnnouncementQuery();
  const { showToday, noMoreShowToday } = useShowToday();
  const [isOpen, setIsOpen] = useState(false);
  const [isLate] = useState(data === undefined);
  if (!showToday || !data?.isShow || !data.content) return null;

  const close = (isDoneForToday = false) => {
    setIsOpen(false);
    if (isDoneForToday) noMoreShowToday();
  };
  return (
    <>
      <Banner content={data.content} isLate={isLate} onPress={() => setIsOpen(true)} />
      <Modal content={data.content} show={isOpen} onClose={close} />
    </>
  );
}
