import { logBizStart, Module, Operation } from '@/common/bizLog';

/** What led to the institution: a stored session, the account's only one, or the user's choice. */
export type LoginOperation = 'v202311Upgrade' | 'init' | 'goSchool';

export function saveLoginBizLog(operation: LoginOperation) {
  logBizStart(Module.login, Operation.login, { 操作: 'ログイン', operation });
}
