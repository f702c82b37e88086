/** An answer that the service gives on purpose, such as a wrong password. */
export class Refusal extends Error {
  readonly status: number;
  readonly body: unknown;
  constructor(status: number, body: unknown) {
    super(`refused with ${status}`);
    this.status = status;
    this.body = body;
  }
}

/** Refuses what a user wants, as nearly every operation does: with status 200 and a key. */
export function refuse(msgKey: string, status = 200): never {
  throw new Refusal(status, { success: false, msgKey });
}
