import { act } from '@testing-library/react-native';
import { runInNewContext } from 'node:vm';
import { StyleSheet } from 'react-native';
import { links } from '@/platform/links';
import { renderWithApp } from '@/testing/nursery';
import { buildPage } from './buildPage';
import { HtmlView } from './HtmlView';

const readBody = (html: string) => /<body>([\s\S]*)<\/body>/.exec(buildPage(html, ''))?.[1];
const open = (url: string) => `data-url="${url}" onclick="openLink(this.dataset.url);return false"`;

test.each([
  ['text stays as it is', '<p>$& %1 $1</p>', '<p>$& %1 $1</p>'],
  [
    'a link, whatever its address holds',
    `<a class="x" HREF="https://a.example/it's?b&#39;" target="_blank">A</a>`,
    `<a class="x" HREF="#" ${open("https://a.example/it's?b&#39;")}>A</a>`,
  ],
  ['a link to nowhere', '<a href="#">A</a>', '<a href="#">A</a>'],
  ['a link on a later line', '<a\nhref="https://a.example">', '<a\nhref="https://a.example">'],
  [
    'a link that opens by script',
    `<a href="#" onclick="window.open('https://a.example/b,c(d)', '_blank')">A</a>, B (C)`,
    `<a href="#" onclick="openLink('https://a.example/b,c(d)')">A</a>, B (C)`,
  ],
  [
    'a script that opens no window of its own',
    `<a href="#" onclick="window.open('b')">A</a>, B (C)`,
    `<a href="#" onclick="window.open('b')">A</a>, B (C)`,
  ],
  ['a video', '<VIDEO src="a.mp4">', '<video webkit-playsinline playsinline src="a.mp4">'],
  [
    'a sound',
    `<Audio-Viewer source='{"content":{"url":"--colons--//a.example/\\"b"}}'></audio-viewer>`,
    '<audio controls src="https://a.example/&quot;b"></audio>',
  ],
  ['a broken sound', `<audio-viewer source='{b}'>`, `<audio source='{b}'>`],
])('%s', (_, html, expected) => {
  expect(readBody(html)).toBe(expected);
});

const readScripts = (page: string) =>
  [...page.matchAll(/<script>([\s\S]*?)<\/script>/g)].map(([, script = '']) => script);

test('only a press opens a link, whatever the scripts of the text do', () => {
  const told: unknown[] = [];
  const listeners: ((event: object) => void)[] = [];
  const remove = jest.fn();
  const window = {
    addEventListener: (_: string, listener: (event: object) => void) => listeners.push(listener),
    ReactNativeWebView: { postMessage: (text: string) => told.push(JSON.parse(text)) },
    openLink: (url: string) => void told.push(url),
  };
  const [script = ''] = readScripts(buildPage('', 'key'));
  runInNewContext(script, { window, document: { currentScript: { remove } }, setTimeout });
  expect(remove).toHaveBeenCalled();

  const click = (isTrusted: boolean) => listeners.forEach((listener) => listener({ isTrusted }));
  window.openLink('a');
  click(false);
  window.openLink('b');
  click(true);
  window.openLink('c');
  expect(told).toEqual([{ type: 'linking', url: 'c', key: 'key' }]);
});

test('the page tells its height once it is drawn, once for each change, and at every turn of the device', () => {
  const told: number[] = [];
  const listeners: Record<string, () => void> = {};
  const body = { clientWidth: 0, scrollHeight: 0, scrollWidth: 0 };
  const frames: (() => void)[] = [];
  const requestAnimationFrame = (draw: () => void) => frames.push(draw);
  const window = {
    innerWidth: 390,
    addEventListener: (name: string, listener: () => void) => (listeners[name] = listener),
    ReactNativeWebView: {
      postMessage: (text: string) => told.push((JSON.parse(text) as { height: number }).height),
    },
  };
  const script = readScripts(buildPage('', '')).at(-1) ?? '';
  runInNewContext(script, { window, document: { body }, requestAnimationFrame });
  Object.assign(body, { clientWidth: 390, scrollHeight: 40 });
  frames.forEach((draw) => draw());
  const change = (name: string, height: number, width = window.innerWidth) => {
    body.scrollHeight = height;
    window.innerWidth = width;
    listeners[name]?.();
  };
  change('load', 300);
  change('resize', 300);
  change('resize', 310);
  change('resize', 320);
  change('resize', 200, 844);
  expect(told).toEqual([40, 300, 320, 200]);
});

test('the view grows with its page and opens its links outside', async () => {
  const openUrl = jest.spyOn(links, 'openUrl').mockRejectedValue(new Error('no app'));
  const view = await renderWithApp(<HtmlView html="" />);
  const getHeight = () => StyleSheet.flatten(view.getByTestId('webView').props.style).height;
  const say = (text: string) => act(() => window.device.webView.props().onMessage?.(text));
  expect(getHeight()).toBe(46);

  await say('{"type":"resize","height":320}');
  for (const nonsense of ['hello', 'null', '{"type":"resize"}']) await say(nonsense);
  expect(getHeight()).toBe(320);

  const [, key] = /key: '([^']+)'/.exec(JSON.stringify(window.device.webView.props().source)) ?? [];
  await say('{"type":"linking","url":"rezuvevozer://leave"}');
  await say(JSON.stringify({ type: 'linking', url: ' https://a.example ', key }));
  expect(openUrl.mock.calls).toEqual([['https://a.example']]);

  await view.rerender(<HtmlView html="" dynamicHeight={false} />);
  await say('{"type":"resize","height":500}');
  expect(getHeight()).toBeUndefined();
  openUrl.mockRestore();
});
