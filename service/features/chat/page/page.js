const texts = {
  'ja-jp': { title: 'チャット', help: 'ヘルプ', send: '送信', write: 'メッセージを入力' },
  'en-us': { title: 'Chat', help: 'Help', send: 'Send', write: 'Write a message' },
};
const rooms = [
  { groupID: 'all-staff', name: '全職員', unread: 2, lines: ['明日の行事の準備は15時からです。'] },
  { groupID: 'young', name: '乳児チーム', unread: 1, lines: ['おむつの在庫を確認しました。'] },
  { userID: '2009', name: '佐藤 陽子', unread: 0, lines: ['引き継ぎありがとうございました。'] },
];
const element = (id) => document.getElementById(id);

function tellApp(message) {
  const text = typeof message === 'string' ? message : JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (window.parent !== window) window.parent.postMessage(text, '*');
}

function create(tag, className, text) {
  const created = document.createElement(tag);
  created.className = className;
  created.textContent = text;
  return created;
}

function tellUnread() {
  const count = rooms.reduce((sum, { unread }) => sum + unread, 0);
  tellApp({ type: 'CHAT_UNREAD_COUNT', payload: { count } });
}

let openRoom;
let text = texts['ja-jp'];

function show() {
  element('title').textContent = openRoom ? openRoom.name : text.title;
  element('help').textContent = text.help;
  element('send').textContent = text.send;
  element('text').placeholder = text.write;
  element('back').hidden = element('write').hidden = element('talk').hidden = !openRoom;
  element('rooms').hidden = Boolean(openRoom);
  element('rooms').replaceChildren(
    ...rooms.map((room) => {
      const row = create('button', '', '');
      const about = create('div', 'about', '');
      about.append(create('b', '', room.name), create('div', 'last', room.lines.at(-1)));
      row.append(create('span', 'face', room.name[0]), about);
      if (room.unread > 0) row.append(create('span', 'unread', String(room.unread)));
      // An address of its own, so that the back key closes the room.
      row.onclick = () => (location.hash = room.groupID ?? room.userID);
      const item = create('li', '', '');
      item.append(row);
      return item;
    }),
  );
  element('talk').replaceChildren(
    ...(openRoom?.lines ?? []).map((line, index) => create('li', index > 0 ? 'own' : '', line)),
  );
}

function enterRoom() {
  const id = decodeURIComponent(location.hash.slice(1));
  const left = openRoom;
  openRoom = rooms.find(({ groupID, userID }) => (groupID ?? userID) === id);
  if (openRoom) {
    openRoom.unread = 0;
    const { userID, groupID } = openRoom;
    tellApp({ type: 'CHAT_WITH', payload: { userID, groupID } });
    tellUnread();
  } else if (left) {
    tellApp({ type: 'CHAT_WITH' });
  }
  show();
}

function listen({ data, source }) {
  if (typeof data !== 'object' || data?.from !== 'zt') return;
  if (source !== window && source !== window.parent) return;
  element('received').textContent += `${JSON.stringify(data)}\n`;
  if (data.type === 'IM_CHANGE_LANGUAGE') {
    text = texts[data.payload.lang] ?? text;
    show();
  }
  if (data.type === 'SWITCH_CHAT') location.hash = data.payload.groupID ?? data.payload.userID;
}

function signIn() {
  const names = document.cookie.split('; ').map((cookie) => cookie.split('=')[0]);
  const server = names.find((name) => name.endsWith('.at'))?.slice(0, -3);
  if (server) document.cookie = `${server}.IM_TOKEN=im-${Date.now()}; path=/`;
  element('cookies').textContent = document.cookie.replaceAll('; ', '\n');
}

const messages = {
  ready: { type: 'IM_READY', payload: true },
  'not ready': { type: 'IM_READY', payload: false },
  '5 unread': { type: 'CHAT_UNREAD_COUNT', payload: { count: 5 } },
  'in a chat': { type: 'CHAT_WITH', payload: { userID: '2009' } },
  'in no chat': { type: 'CHAT_WITH' },
  'unknown type': { type: 'WEATHER', payload: 'sunny' },
  'no JSON': 'hello',
};
for (const [name, message] of Object.entries(messages)) {
  const button = create('button', '', name);
  button.onclick = () => tellApp(message);
  element('messages').append(button);
}

element('back').onclick = () => history.back();
element('write').onsubmit = (event) => {
  event.preventDefault();
  const line = element('text').value.trim();
  if (line && openRoom) openRoom.lines.push(line);
  element('text').value = '';
  show();
};
window.addEventListener('hashchange', enterRoom);
window.addEventListener('message', listen);

signIn();
enterRoom();
tellUnread();
tellApp({ type: 'IM_READY', payload: true });
