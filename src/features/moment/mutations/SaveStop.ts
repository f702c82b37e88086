import type { BizLogContent } from '@/common/bizLog';

/** Ends the saving of a moment before anything has been posted. */
export class SaveStop extends Error {
  override name = 'SaveStop';
  /** With what the entry of the operation log ends. */
  readonly log: BizLogContent;
  /** A text key or text; without one the user knows already. */
  readonly told?: string;

  constructor(log: BizLogContent, told?: string) {
    super('The moment was not saved.');
    this.log = log;
    this.told = told;
  }
}
