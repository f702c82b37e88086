import { BusinessCode, Category, checkCode, decodeCode } from './codes';
import { DTO, DTOError, type DTOBody } from './dto';
import {
  BadRequestEntity,
  BaseSystemExceptionEntity,
  BusinessExceptionEntity,
  DataEntity,
  ServerErrorEntity,
  type AbstractEntity,
} from './entities';

function toEntity(dto: DTO, code: number): AbstractEntity {
  const { httpCode, categoryCode, innerCode } = decodeCode(code);
  if (categoryCode === Category.Business) {
    return innerCode === BusinessCode.Ok
      ? DataEntity.deserialize(dto)
      : BusinessExceptionEntity.deserialize(dto);
  }
  if (httpCode === 500) return ServerErrorEntity.deserialize(dto);
  if (httpCode === 400) return BadRequestEntity.deserialize(dto);
  return BaseSystemExceptionEntity.deserialize(dto);
}

/** Turns a received reply, whose `data` is the parsed body, back into the entity that was sent. */
export class Deserializer {
  readonly #reply: { data?: DTOBody | null };

  constructor(reply: { data?: DTOBody | null }) {
    this.#reply = reply;
  }

  isDeserializable(): boolean {
    return this.#reply.data?.dtoVersion === DTO.version;
  }

  deserialize(): AbstractEntity {
    const body = this.#reply.data;
    if (!body || !this.isDeserializable()) throw new DTOError('Can not deserialize');
    const dto = DTO.deserialize(body);
    if (!checkCode(dto.code)) throw new DTOError('Invalied code');
    return toEntity(dto, dto.code)._applyRaw(this.#reply);
  }
}
