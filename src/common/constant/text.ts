import { namespace } from '../namespace';

export const UNICODE_CODE_POINT = namespace({
  HALF_WIDTH_SPACE: ' ',
  FULL_WIDTH_SPACE: '\u3000',
  JP_COMMA: '、',
  JP_CIRCLE: '○',
});
