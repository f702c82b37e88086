import * as async from './async';
import * as bizLogMembers from './bizLog';
import * as blobs from './blobs';
import { busLocation, BusLocationDBPropName } from './busLocation';
import * as checks from './checks';
import * as collections from './collections';
import * as dates from './dates';
import * as dtoMembers from './dto';
import * as email from './email';
import * as events from './events';
import * as files from './files';
import * as fileSizes from './fileSizes';
import * as guid from './guid';
import * as html from './html';
import * as markdown from './markdown';
import * as measurement from './measurement';
import { namespace } from './namespace';
import * as numbers from './numbers';
import * as postCodes from './postCodes';
import * as search from './search';
import * as shortCode from './shortCode';
import * as survey from './survey';
import * as text from './text';
import * as textWidth from './textWidth';
import * as trees from './trees';
import * as userAgent from './userAgent';

const { debounce, ...asyncUtils } = async;
const { replaceNewlineChar, safetyTrim, trimAllSpace, ...textUtils } = text;
const {
  calculateAge,
  datetimeCompare,
  getFiscalYear,
  getHumanReadableTimeFromSeconds,
  getStageInfo,
  getTheDayBefore3YearOld,
  getTimeFormat,
  getYearOfStageByBase,
  ...dateMembers
} = dates;

export const _ = namespace({
  ...checks,
  ...collections,
  ...html,
  ...userAgent,
  debounce,
  replaceNewlineChar,
  safetyTrim,
  trimAllSpace,
});

export const date = namespace(dateMembers);

export const utils = namespace({
  ...asyncUtils,
  ...blobs,
  ...email,
  ...events,
  ...files,
  ...fileSizes,
  ...guid,
  ...markdown,
  ...numbers,
  ...postCodes,
  ...search,
  ...shortCode,
  ...textUtils,
  ...textWidth,
  ...trees,
  busLocation,
  BusLocationDBPropName,
  calculateAge,
  datetimeCompare,
  getFiscalYear,
  getHumanReadableTimeFromSeconds,
  getStageInfo,
  getTheDayBefore3YearOld,
  getTimeFormat,
  getYearOfStageByBase,
});

export const bizLog = namespace(bizLogMembers);
export const dto = namespace(dtoMembers);
export const biz = namespace({
  survey: namespace(survey),
  measurement: namespace(measurement),
});
