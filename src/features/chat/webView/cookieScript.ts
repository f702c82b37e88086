import { toScriptLiteral } from '@/common/scriptLiteral';
import { CurrentConfig } from '@/core/config';
import { getCookieDomain, getCookieKey, SharedCookieKey } from '@/core/session';

const FIVE_YEARS = 5 * 365 * 24 * 60 * 60 * 1000;
const LONG_AGO = new Date(0).toUTCString();

function buildCookie(key: SharedCookieKey, value: string, expires: string) {
  const cookie = [
    `${getCookieKey(key)}=${encodeURIComponent(value)}`,
    `expires=${expires}`,
    'path=/',
    `domain=${getCookieDomain()}`,
    ...(CurrentConfig.CHAT_SERVER.startsWith('https://') ? ['secure'] : []),
  ];
  return `document.cookie = ${toScriptLiteral(cookie.join('; '))};`;
}

const buildClearCookieScript = (keys: readonly SharedCookieKey[]): string =>
  keys.map((key) => buildCookie(key, '', LONG_AGO)).join('\n');

function buildSetCookieScript(values: Partial<Record<SharedCookieKey, string>>): string {
  const expires = new Date(Date.now() + FIVE_YEARS).toUTCString();
  return Object.entries(values)
    .map(([key, value]) => buildCookie(key as SharedCookieKey, value, expires))
    .join('\n');
}

/** Whatever goes wrong in the script, the page goes on loading. */
const wrapCookieScript = (script: string): string => `(function () {
  try {
${script}
  } catch (error) {
    console.error(error);
  }
})();
true;`;

/**
 * Signs the chat page in before its content loads. It runs in every page that the view opens, and a
 * link of the chat may lead anywhere: a page outside the cookies' domain must not see the token.
 */
export function buildScriptForUpdateCookieWhenAuthChange(
  teacherId: number | undefined,
  token: string,
): string {
  const { token: tokenKey, teacherId: teacherKey, imToken } = SharedCookieKey;
  const teacher = String(teacherId ?? '');
  return wrapCookieScript(`
    var domain = ${toScriptLiteral(getCookieDomain().replace(/^\./, ''))};
    if (typeof location !== 'undefined' && ('.' + location.hostname).slice(-domain.length - 1) !== '.' + domain) return;
    function read(name) {
      var pieces = document.cookie.split('; ');
      for (var i = 0; i < pieces.length; i += 1) {
        var piece = pieces[i].split('=');
        if (piece[0] === name) return decodeURIComponent(piece[1] || '');
      }
      return '';
    }
    var isSignedIn = read(${toScriptLiteral(getCookieKey(teacherKey))}) === ${toScriptLiteral(teacher)}
      && read(${toScriptLiteral(getCookieKey(tokenKey))}) === ${toScriptLiteral(token)};
    if (isSignedIn) return;
    ${buildClearCookieScript([tokenKey, teacherKey, imToken])}
    ${buildSetCookieScript({ [teacherKey]: teacher, [tokenKey]: token })}`);
}
