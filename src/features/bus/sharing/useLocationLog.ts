import {
  type BizLogContent,
  logBizStart,
  type LogBizEnd,
  Module,
  Operation,
} from '@/common/bizLog';
import { getCurrentRoute } from '@/components/goBack';
import { useNavigation } from '@/core/navigation';
import { store } from '@/core/store';
import { useTeacherQuery } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { appState } from '@/platform/appState';
import { recordBusHeartbeatInfo } from '../api';
import { BusTypeKeyEnum, type LocatedBus } from '../types';
import { useForegroundService } from './device/useForegroundService';

interface SharingRecord {
  operationName: string;
  busName?: string;
  direction: BusTypeKeyEnum;
  autoStop?: boolean;
  locationManager?: LocatedBus['initLocationManager'];
  initPosition?: LocatedBus['initPosition'];
}

const nothing: LogBizEnd = async () => undefined;
const getSharing = () => store.getState().busLocation;
const write = (content: BizLogContent) => logBizStart(Module.bus, Operation.update, content);

/** The record only accompanies the sharing, which goes on without it. */
function writeIfPossible(content: BizLogContent): LogBizEnd {
  try {
    return write(content);
  } catch {
    return nothing;
  }
}

/** What the sharing of a bus, which nobody watches, tells about itself. */
export function useLocationLog() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const { data: teacher } = useTeacherQuery();
  const name = teacher?.name ?? '';
  const email = teacher?.email ?? '';
  const { isIgnoringBatteryOptimizations, getNetworkStatus } = useForegroundService();
  const who = { 名前: name, メール: email };

  return {
    savePrepareLocationLog: (batchId: string) =>
      writeIfPossible({ 操作: '位置共有準備', ...who, batchId }),

    /** Reads the shared bus, so it comes before the end of the sharing. */
    saveStopLocationLog() {
      const { bus, position, connectionState } = getSharing();
      return writeIfPossible({
        操作: '共有中止',
        ...who,
        busId: bus?.id ?? 0,
        busName: bus?.name ?? '',
        batchId: bus?.batchId ?? '',
        positionProvider: position?.provider,
        firebaseConnectionState: connectionState,
        latitude: position?.latitude,
        longitude: position?.longitude,
      });
    },

    async saveBizLog({ operationName, busName = '', direction, ...details }: SharingRecord) {
      const isExempt = await isIgnoringBatteryOptimizations();
      const isToSchool = direction === BusTypeKeyEnum.GoSchool;
      write({
        ...who,
        操作: translate(operationName),
        園バス名称: busName,
        バスコース対象: translate(
          isToSchool ? i18nKeys.BUS_LOCATION_GO_SCHOOL_LABEL : i18nKeys.BUS_LOCATION_HOME_LABEL,
        ),
        バックグラウンドでの高電力消費を許可します: isExempt,
        batchId: getSharing().bus?.batchId ?? '',
        ...details,
      });
    },

    saveErrorLog(text: string) {
      const { bus } = getSharing();
      const { name: busName = '', batchId = '' } = bus ?? {};
      write({ ...who, 園バス名称: busName, 内容: text, batchId });
    },

    async saveHeartbeatLog(lines: string[]) {
      try {
        const { isConnected, connectionType } = await getNetworkStatus();
        const { bus, position, connectionState } = getSharing();
        await recordBusHeartbeatInfo({
          batchId: bus?.batchId ?? '',
          email,
          teacherName: name,
          busId: bus?.id ?? 0,
          busName: bus?.name ?? '',
          currentRouteName: getCurrentRoute(navigation)?.name ?? '',
          appState: appState.current(),
          locationManager: bus?.initLocationManager ?? '',
          positionProvider: position?.provider,
          firebaseConnectionState: connectionState,
          networkState: isConnected,
          networkType: connectionType,
          latitude: position?.latitude,
          longitude: position?.longitude,
          reportLogs: lines.join('\r\n\r\n'),
          clientTime: new Date(),
        });
      } catch {
        // A heartbeat that does not arrive is not sent again: the next one follows within a minute.
      }
    },
  };
}
