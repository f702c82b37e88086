import { formatBracketText } from '@/components/formatBracketText';
import { kidCodeFormatter } from '@/common/text';

export function formatKidCode(code?: string | number | null, hasBrackets = false) {
  const text = kidCodeFormatter(code, 2);
  return hasBrackets ? formatBracketText(text) : text;
}
