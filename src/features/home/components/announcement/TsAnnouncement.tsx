import { useState } from 'react';
import { useTsAnnouncementQuery } from '../../queries';
import { useShowToday } from '../../useShowToday';
import { Banner } from './Banner';
import { Modal } from './Modal';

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
