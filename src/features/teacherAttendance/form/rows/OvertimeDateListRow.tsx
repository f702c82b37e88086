import type { DateLike } from '@/common/dates';
import { getDateWeekInfo } from '@/core/records/staffApplications';
import { useTranslate } from '@/i18n';
import { PickRow, type PickRowProps } from './PickRow';

interface OvertimeDateListRowProps extends Omit<PickRowProps<string>, 'options'> {
  values: readonly DateLike[];
}

/** One of the holidays on which the teacher has worked, as "yyyy/MM/dd". */
export function OvertimeDateListRow({ values, ...row }: OvertimeDateListRowProps) {
  const translate = useTranslate();
  const options = values.map((value) => {
    const { date, week } = getDateWeekInfo(value);
    return { value: date, label: `${date}  ${translate(week)}` };
  });
  return <PickRow {...row} options={options} />;
}
