export interface UserAgentInfo {
  system: string;
  systemVs: string;
  platform: string;
  engine: string;
  engineVs: string;
  supporter: string;
  supporterVs: string;
}

type Patterns = readonly (readonly [name: string, pattern: RegExp])[];

const SYSTEMS: Patterns = [
  ['windows', /windows|win32|win64|wow32|wow64/],
  ['macos', /macintosh|macintel/],
  ['linux', /x11/],
  ['android', /android|adr/],
  ['ios', /ios|iphone|ipad|ipod|iwatch/],
];

const WINDOWS_VERSIONS: Patterns = [
  ['2000', /windows nt 5\.0|windows 2000/],
  ['xp', /windows nt 5\.1|windows xp/],
  ['2003', /windows nt 5\.2|windows 2003/],
  ['vista', /windows nt 6\.0|windows vista/],
  ['7', /windows nt 6\.1|windows 7/],
  ['8', /windows nt 6\.2|windows 8/],
  ['8.1', /windows nt 6\.3|windows 8\.1/],
  ['10', /windows nt 10\.0|windows 10/],
];

const WEBKIT_BROWSERS: Patterns = [
  ['edge', /edge/],
  ['opera', /opr|opera/],
  ['chrome', /chrome/],
  ['safari', /version\/\d+.*safari/],
];

const VERSIONS = new Map([
  ['macos', /os x [\d._]+/g],
  ['android', /android [\d._]+/g],
  ['ios', /os [\d._]+/g],
  ['webkit', /applewebkit\/[\d._]+/g],
  ['gecko', /gecko\/[\d._]+/g],
  ['presto', /presto\/[\d._]+/g],
  ['trident', /trident\/[\d._]+/g],
  ['chrome', /chrome\/[\d._]+/g],
  ['safari', /version\/[\d._]+/g],
  ['firefox', /firefox\/[\d._]+/g],
  ['opera', /opera\/[\d._]+/g],
  ['IE', /(?:msie |rv:)[\d._]+/g],
  ['edge', /edge\/[\d._]+/g],
]);

const UNKNOWN = 'unknow';

function nameIn(patterns: Patterns, text: string, fallback = UNKNOWN): string {
  return patterns.find(([, pattern]) => pattern.test(text))?.[0] ?? fallback;
}

function versionIn(text: string, pattern: RegExp): string {
  const found = (text.match(pattern) ?? []).join('');
  return found.replace(/[^\d|_.]/g, '').replaceAll('_', '.');
}

function versionOf(name: string, text: string, fallback = UNKNOWN): string {
  const pattern = VERSIONS.get(name);
  return pattern ? versionIn(text, pattern) : fallback;
}

function browserOf(text: string): [engine: string, supporter: string] {
  if (/applewebkit/.test(text) && /safari/.test(text)) {
    return ['webkit', nameIn(WEBKIT_BROWSERS, text)];
  }
  if (/gecko/.test(text) && /firefox/.test(text)) return ['gecko', 'firefox'];
  if (/presto/.test(text)) return ['presto', 'opera'];
  if (/trident|compatible|msie/.test(text)) return ['trident', 'IE'];
  return [UNKNOWN, UNKNOWN];
}

function platformOf(system: string, text: string): string {
  if (['windows', 'macos', 'linux'].includes(system)) return 'desktop';
  return ['android', 'ios'].includes(system) || /mobile/.test(text) ? 'mobile' : UNKNOWN;
}

/** Tells system, engine and browser from a browser's user-agent text. */
export function NavigatorUserAgent(userAgent: string): UserAgentInfo {
  const text = userAgent.toLowerCase();
  const system = nameIn(SYSTEMS, text);
  const [engine, supporter] = browserOf(text);
  const supporterVs = versionOf(supporter, text);
  return {
    system,
    systemVs:
      system === 'windows'
        ? nameIn(WINDOWS_VERSIONS, text, 'unknown')
        : versionOf(system, text, 'unknown'),
    platform: platformOf(system, text),
    engine,
    engineVs: versionOf(engine, text),
    supporter,
    supporterVs:
      supporter === 'opera' && !supporterVs ? versionIn(text, /opr\/[\d._]+/g) : supporterVs,
  };
}
