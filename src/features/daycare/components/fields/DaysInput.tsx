import { useState } from 'react';
import type { DaycareDays, DaycareModel } from '../../types';
import { DaysInfo } from '../DayInput';
import { DaysInputModal } from './DaysInputModal';

interface DaysInputProps {
  model: DaycareModel;
  onOk: (days: DaycareDays) => void;
}

/** The days of the year, which are changed together. */
export function DaysInput({ model, onOk }: DaysInputProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { kidId, year, stage, schoolDayCount, attendanceCount, absenceCount } = model;
  const days = { schoolDayCount, attendanceCount, absenceCount };
  return (
    <>
      <DaysInfo {...days} onPress={() => setIsOpen(true)} />
      <DaysInputModal
        {...days}
        kidId={kidId}
        onClose={() => setIsOpen(false)}
        onOk={onOk}
        stageKey={stage}
        visible={isOpen}
        year={year}
      />
    </>
  );
}
