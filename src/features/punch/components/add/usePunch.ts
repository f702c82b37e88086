import { useRef, useState } from 'react';
import { PunchType } from '@/common/constant';
import { useAlert, useConfirm } from '@/components/alerts';
import { i18nKeys, useTranslate } from '@/i18n';
import { useCheckPunchExist, useRealDoPunch } from '../../mutations';
import { usePunchSound } from '../../station/sounds';
import type { PunchExistRow, PunchKid } from '../../types';

const NOON = 12;

/** What parents do by mistake: they come in the afternoon, or fetch in the morning. */
function getQuestion(punchType: PunchType): string | undefined {
  const isMorning = new Date().getHours() < NOON;
  if (punchType === PunchType.GoSchool) {
    return isMorning ? undefined : i18nKeys.PUNCH_CONFIRM_PM_GO;
  }
  return isMorning ? i18nKeys.PUNCH_CONFIRM_AM_LEAVE : undefined;
}

interface Guardian {
  id: number;
  value: string;
}

/** Punches the kids together, from the press to the end: further presses count for nothing meanwhile. */
export function usePunch(onPunched: (punchType: PunchType) => void) {
  const alert = useAlert();
  const ask = useConfirm(i18nKeys.PUNCH);
  const translate = useTranslate();
  const playSound = usePunchSound();
  const { mutateAsync: checkExist } = useCheckPunchExist();
  const { mutateAsync: doPunch } = useRealDoPunch();
  const isRunning = useRef(false);
  const [runningType, setRunningType] = useState<PunchType>();

  function tellExisting(rows: PunchExistRow[], kids: PunchKid[], punchType: PunchType) {
    const [row] = kids.flatMap(({ id }) => rows.find(({ kidId }) => kidId === id) ?? []);
    const isArrival = punchType === PunchType.GoSchool;
    const time = isArrival ? row?.goSchoolPunchTime : row?.leaveSchoolPunchTime;
    alert({
      title: i18nKeys.PUNCH,
      message: translate(i18nKeys.PUNCH_KID_EXIST, {
        kidName: row?.name ?? '',
        time: time?.slice(0, 5) ?? '',
        type: translate(isArrival ? i18nKeys.PUNCH_GO_SCHOOL : i18nKeys.PUNCH_LEAVE_SCHOOL),
      }),
      buttons: [{ text: i18nKeys.QK_OK }],
    });
  }
  const confirm = (message: string) =>
    new Promise<boolean>((answer) => {
      ask(
        () => answer(true),
        message,
        () => answer(false),
      );
    });

  async function run(punchType: PunchType, kids: PunchKid[], guardian: Guardian | undefined) {
    const rows = await checkExist({ kidIdList: kids.map(({ id }) => id), punchType });
    if (rows.length > 0) {
      tellExisting(rows, kids, punchType);
      return;
    }
    const question = getQuestion(punchType);
    if (question && !(await confirm(question))) return;
    const punchKidCon = kids.map(({ id, name }) => ({
      kidId: id,
      kidName: name,
      guardianId: guardian?.id ?? 0,
    }));
    await doPunch({ body: { punchKidCon, punchType }, guardianName: guardian?.value ?? '' });
    onPunched(punchType);
  }

  async function punch(punchType: PunchType, kids: PunchKid[], guardian: Guardian | undefined) {
    if (isRunning.current || kids.length === 0) return;
    isRunning.current = true;
    setRunningType(punchType);
    playSound();
    try {
      await run(punchType, kids, guardian);
    } catch {
      // The mutation has raised its alert; the parents can try again.
    }
    isRunning.current = false;
    setRunningType(undefined);
  }
  return { punch, runningType };
}
