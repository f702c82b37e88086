import { initBizLog } from '@/common/bizLog';

/** Takes what a test writes to the operation log. */
export const log = jest.fn();
beforeEach(() => initBizLog(() => ({}), log.mockClear()));

/** What the institution reads: one text for the start of an entry, one for its end. */
export const logged = () =>
  log.mock.calls.map(([{ startContent, endContent }]) => JSON.parse(startContent ?? endContent));
