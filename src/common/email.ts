const LOCAL_PART = /^[a-z\d!#$%&'*+\-/=?^_{|}~`]+$/i;
const LABEL = /^[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?$/i;

// Checked piece by piece: one expression for the whole address can take minutes on a hostile text.
export function checkEmail(text: unknown): text is string {
  if (typeof text !== 'string' || text.length > 254) return false;
  const at = text.indexOf('@');
  const local = text.slice(0, Math.max(at, 0));
  const labels = text.slice(at + 1).split('.');
  return (
    local.length <= 64 &&
    /^[a-z\d]/i.test(local) &&
    local.split('.').every((part) => LOCAL_PART.test(part)) &&
    labels.length >= 2 &&
    labels.every((label) => LABEL.test(label))
  );
}
