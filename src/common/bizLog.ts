import { guid } from './guid';

export {
  MODULE_NAME_MAPPER as Module,
  OPERATION_TYPE_MAPPER as Operation,
} from './constant/operationLog';

/** Labels and values that tell a human reader what was done to what. */
export type BizLogContent = Record<string, unknown>;

export interface BizLogRecord {
  guid: string;
  module: string;
  operation: string;
  jsonData?: unknown;
  startContent?: string;
  startTime?: Date;
  endContent?: string;
  endTime?: Date;
}

/** Writes the end record: the start content with the patch laid over it, or no content for null. */
export type LogBizEnd = (patch?: BizLogContent | null, jsonData?: unknown) => Promise<void>;

/** The label of details that are meant for developers, not for the institution. */
export const DevContentPropName = '__dev__';

export class BizLogError extends Error {
  override name = 'BizLog';
}

let writeRecord: ((buildRecord: () => BizLogRecord) => unknown) | undefined;

/** Installs the writer; each record opens with the basic info of its own moment. */
export function initBizLog<Info extends object>(
  getBasicInfo: () => Info,
  writeLog: (record: Info & BizLogRecord) => unknown,
): void {
  if (typeof getBasicInfo !== 'function' || typeof writeLog !== 'function') {
    throw new BizLogError('initBizLog(): getBasicInfo or writeLog is not function!');
  }
  writeRecord = (buildRecord) => writeLog({ ...getBasicInfo(), ...buildRecord() });
}

async function write(buildRecord: () => BizLogRecord): Promise<void> {
  try {
    await writeRecord?.(buildRecord);
  } catch {
    // The log never disturbs the operation that it describes: a record that fails is lost.
  }
}

/** Writes the start record of an operation at once and returns the function that writes its end. */
export function logBizStart(
  module: string,
  operation: string,
  content: BizLogContent = {},
  jsonData?: unknown,
): LogBizEnd {
  if (!writeRecord) {
    throw new BizLogError('Not initialized! You should call initBizLog() when app initialize.');
  }
  const id = guid();
  const head = (data: unknown) => ({
    guid: id,
    module,
    operation,
    ...(data !== undefined && { jsonData: data }),
  });
  void write(() => ({
    ...head(jsonData),
    startContent: JSON.stringify(content),
    startTime: new Date(),
  }));

  const logBizEnd: LogBizEnd = (patch, endData) =>
    write(() => ({
      ...head(endData),
      ...(patch !== null && {
        endContent: JSON.stringify(patch ? { ...content, ...patch } : content),
      }),
      endTime: new Date(),
    }));
  return logBizEnd;
}
