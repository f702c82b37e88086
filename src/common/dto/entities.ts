import * as codes from './codes';
import { BusinessCode, Category, Errors } from './codes';
import { DTO, type DTOBody } from './dto';

export abstract class AbstractEntity {
  static createCodeLegacy = codes.createCodeLegacy;
  static createBusinessCode = codes.createBusinessCode;
  static createSystemExceptionCode = codes.createSystemExceptionCode;
  static checkCode = codes.checkCode;
  static getHttpCode = codes.getHttpCode;
  static getCategoryCode = codes.getCategoryCode;
  static getInnerCode = codes.getInnerCode;
  static decodeCode = codes.decodeCode;

  url?: string;
  extra?: unknown;
  /** The whole reply that this entity was read from. */
  raw?: unknown;

  constructor(url?: string, extra?: unknown) {
    this.url = url;
    this.extra = extra;
  }

  serialize(): DTOBody {
    return this.buildDTO().toJSON();
  }

  toJSON(): DTOBody {
    return this.serialize();
  }

  _applyRaw(raw: unknown): this {
    this.raw = raw;
    return this;
  }

  buildDTO(): DTO {
    const dto = new DTO(this.url, this.generateCode());
    dto.setExtra(this.extra);
    return dto;
  }

  abstract generateCode(): number;
}

export class BaseBusinessEntity extends AbstractEntity {
  businessCode: number;

  constructor(url?: string, businessCode: number = BusinessCode.Ok, extra?: unknown) {
    super(url, extra);
    this.businessCode = businessCode;
  }

  generateCode(): number {
    return codes.createBusinessCode();
  }

  isOk(): boolean {
    return this.businessCode === BusinessCode.Ok;
  }

  isBusinessException(): boolean {
    return !this.isOk();
  }
}

export class DataEntity extends BaseBusinessEntity {
  data?: unknown;

  constructor(url?: string, data?: unknown, extra?: unknown) {
    super(url, BusinessCode.Ok, extra);
    this.data = data;
  }

  override buildDTO(): DTO {
    const dto = super.buildDTO();
    dto.setData(this.data);
    return dto;
  }

  static deserialize(dto: DTO): DataEntity {
    return new DataEntity(dto.url, dto.data, dto.extra);
  }
}

export class BusinessExceptionEntity extends BaseBusinessEntity {
  messageKey: string;
  message?: string;

  constructor(
    url?: string,
    businessCode?: number,
    messageKey = 'Unkonwn',
    message?: string,
    extra?: unknown,
  ) {
    super(url, businessCode, extra);
    this.messageKey = messageKey;
    this.message = message;
  }

  override buildDTO(): DTO {
    const dto = super.buildDTO();
    dto.setMessageKey(this.messageKey);
    dto.setMessage(this.message);
    return dto;
  }

  override generateCode(): number {
    return codes.createBusinessCode(this.businessCode);
  }

  static deserialize(dto: DTO): BusinessExceptionEntity {
    const businessCode = codes.getInnerCode(dto.code ?? 0);
    const { url, messageKey, message, extra } = dto;
    return new BusinessExceptionEntity(url, businessCode, messageKey, message, extra);
  }
}

export class BaseSystemExceptionEntity extends AbstractEntity {
  messageKey: string;
  message?: string;

  constructor(url?: string, messageKey = 'Unknow', message?: string, extra?: unknown) {
    super(url, extra);
    this.messageKey = messageKey;
    this.message = message;
  }

  override buildDTO(): DTO {
    const dto = super.buildDTO();
    dto.setMessageKey(this.messageKey);
    dto.setMessage(this.message);
    return dto;
  }

  generateCode(): number {
    return codes.createSystemExceptionCode();
  }

  /** Builds an entity of the class on which it is called. */
  static deserialize<Entity>(
    this: new (url?: string, messageKey?: string, message?: string, extra?: unknown) => Entity,
    { url, messageKey, message, extra }: DTO,
  ): Entity {
    return new this(url, messageKey, message, extra);
  }
}

export class ServerErrorEntity extends BaseSystemExceptionEntity {
  override generateCode(): number {
    return codes.createSystemExceptionCode(0x500, Category.Runtime, Errors.ServerError);
  }
}

export class BadRequestEntity extends BaseSystemExceptionEntity {
  override generateCode(): number {
    return codes.createSystemExceptionCode(0x400, Category.Runtime, Errors.BadRequest);
  }
}

/** Marks a value as a business entity for the type checker; it stays the same. */
export function wrapperBusinessEntity<T>(entity: T): T {
  return entity;
}
