import { ByBusCheckMode } from '@/common/constant/buses';
import { Functionality } from '@/common/constant/functionality';
import { useContextQuery } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { countRides, groupByStation } from './byBusGroups';
import { type RiderQuery, useRidersQuery } from './queries';
import { BusTypeKeyEnum } from './types';

const none: [] = [];

/** The riders of a bus on a day by their stations, and how many ride in each direction. */
export function useByBusGroups({ busId, date, byBusCheckMode = ByBusCheckMode.Event }: RiderQuery) {
  const translate = useTranslate();
  const { data: haveLeavePermission = false, isFetching: isContextFetching } = useContextQuery(
    ({ teacherFunctionalityIds: ids }) => ids.includes(Functionality.欠席連絡),
  );
  const { data: kids = none, ...query } = useRidersQuery({ busId, date, byBusCheckMode });
  return {
    haveLeavePermission,
    byBusInfo: {
      groups: groupByStation(kids, translate(i18nKeys.BUS_NOT_SET_STATION)),
      segmentInfo: {
        [BusTypeKeyEnum.GoSchool]: countRides(kids, BusTypeKeyEnum.GoSchool),
        [BusTypeKeyEnum.GoHome]: countRides(kids, BusTypeKeyEnum.GoHome),
      },
    },
    isFetching: isContextFetching || query.isFetching,
    error: query.error,
    onRefresh: () => void query.refetch(),
  };
}

export type ByBusInfo = ReturnType<typeof useByBusGroups>['byBusInfo'];
