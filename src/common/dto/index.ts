export { BusinessCode, Category, Errors } from './codes';
export { ResponseComposer, ResponseComposerLegacy } from './composer';
export { Deserializer } from './deserializer';
export { DTO, DTOError, type DTOBody } from './dto';
export {
  AbstractEntity,
  BadRequestEntity,
  BaseBusinessEntity,
  BaseSystemExceptionEntity,
  BusinessExceptionEntity,
  DataEntity,
  ServerErrorEntity,
  wrapperBusinessEntity,
} from './entities';
