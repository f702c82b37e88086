import type { BizLogContent } from '@/common/bizLog';
import { Refusal } from '@/core/http';

/** The app itself refuses to save a moment, before it has been posted. */
export class SaveStop extends Refusal {
  override name = 'SaveStop';
  /** With what the entry of the operation log ends, if not with the reason. */
  readonly log?: BizLogContent;

  constructor(
    /** A text key or text. */
    reason: string,
    log?: BizLogContent,
  ) {
    super({ msgKey: reason });
    this.log = log;
  }
}
