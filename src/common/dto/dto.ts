const VERSION = '1.0';

/** A reply's body as it travels. */
export interface DTOBody {
  code?: number;
  url?: string;
  message?: string;
  messageKey?: string;
  data?: unknown;
  extra?: unknown;
  err?: unknown;
  msg?: unknown;
  timestamp?: number;
  dtoVersion?: string;
}

export class DTOError extends Error {
  override name = 'DTOError';
}

export class DTO {
  static readonly version = VERSION;

  readonly dtoVersion = VERSION;
  readonly url?: string;
  readonly code?: number;
  timestamp? = Date.now();
  message?: string;
  messageKey?: string;
  data?: unknown;
  extra?: unknown;
  err?: unknown;
  msg?: unknown;
  /** The body that this envelope was read from. */
  readonly raw?: DTOBody;

  constructor(url?: string, code?: number, raw?: DTOBody) {
    this.url = url;
    this.code = code;
    this.raw = raw;
  }

  setMessage(message?: string): void {
    this.message = message;
  }

  setMessageKey(messageKey?: string): void {
    this.messageKey = messageKey;
  }

  setData(data: unknown): void {
    this.data = data;
  }

  setExtra(extra: unknown): void {
    this.extra = extra;
  }

  toJSON(): DTOBody {
    const { code, url, message, messageKey, data, extra, err, msg, timestamp, dtoVersion } = this;
    const body = { code, url, message, messageKey, data, extra, err, msg, timestamp, dtoVersion };
    return Object.fromEntries(Object.entries(body).filter(([, value]) => value !== undefined));
  }

  static deserialize(body: DTOBody): DTO {
    const { timestamp, message, messageKey, data, extra, err, msg } = body;
    const dto = new DTO(body.url, body.code, body);
    return Object.assign(dto, { timestamp, message, messageKey, data, extra, err, msg });
  }
}
