import { type BizLogContent, logBizStart } from '@/common/bizLog';
import { type ErrorMessageKeyMap, parseErrorMessage } from '@/core/errors';
import { Refusal } from '@/core/http';
import { store } from '@/core/store';
import { translate } from '@/i18n/translate';

/** What the end of an entry says besides its beginning. After no answer there is none. */
interface Outcome<Data> {
  success: BizLogContent | ((data: Data) => BizLogContent);
  /** Undefined leaves the entry open after a refusal, too. */
  refusal?: (reason: string, refusal: Refusal) => BizLogContent;
}

/** What the institution reads about an operation. */
export interface LogEntry<Data = unknown> {
  module: string;
  operation: string;
  content?: BizLogContent;
  jsonData?: unknown;
  /** Where it differs from a success or the reason of a refusal under 結果. */
  outcome?: Partial<Outcome<Data>>;
}

/** The label that several features give to their outcomes: the entries that are stored have it with this blank. */
export const RESULT_LABEL = '結果 ';

/** For entries that name their outcome under another label, or the reason of a refusal in other words. */
export const outcomeUnder = (
  label: string,
  describe = (reason: string, _refusal: Refusal) => `失敗：${reason}`,
) => ({
  success: { [label]: '成功' },
  refusal: (reason: string, refusal: Refusal) => ({ [label]: describe(reason, refusal) }),
});

/** For entries that end as they began, and stay open after a refusal. */
export const endsAsBegun = { success: {}, refusal: undefined };

/** Empty without a text: the service's own word is nothing for the institution to read. */
function reasonOf(refusal: Refusal, refusals?: ErrorMessageKeyMap): string {
  if (!refusal.msgKey) return '';
  const text = translate(store.getState().lang, parseErrorMessage(refusal, refusals));
  return text === refusal.msgKey ? '' : text;
}

/** Writes the entry around the operation. */
export async function runLogged<Data>(
  run: () => Promise<Data>,
  entry: LogEntry<Data> | undefined,
  refusals?: ErrorMessageKeyMap,
): Promise<Data> {
  if (!entry) return run();
  const { module, operation, content, jsonData, outcome } = entry;
  const { success, refusal }: Outcome<Data> = { ...outcomeUnder('結果'), ...outcome };
  const endLog = logBizStart(module, operation, content, jsonData);
  try {
    const data = await run();
    void endLog(typeof success === 'function' ? success(data) : success);
    return data;
  } catch (error) {
    if (error instanceof Refusal && refusal) void endLog(refusal(reasonOf(error, refusals), error));
    throw error;
  }
}
