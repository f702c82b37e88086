import {
  CommonActions,
  getActionFromState,
  getStateFromPath,
  type NavigationAction,
  type NavigatorScreenParams,
  type PathConfigMap,
} from '@react-navigation/native';

type Tab = 'home' | 'calendar' | 'task' | 'user' | 'chat';

interface LinkedScreens {
  rootTabs: NavigatorScreenParams<Record<Tab, undefined>>;
  leave: undefined;
  comment: undefined;
  bus: undefined;
  busLocation: undefined;
  teacherApplyManage: undefined;
  teacherApplyDetail: { applyId: number; title: string };
}

const screens: PathConfigMap<LinkedScreens> = {
  rootTabs: {
    screens: { home: 'home', calendar: 'calendar', task: 'task', user: 'user', chat: 'chat' },
  },
  leave: 'leave',
  comment: 'comment',
  bus: 'bus',
  busLocation: 'busLocation',
  teacherApplyManage: 'teacherAdmit',
  teacherApplyDetail: {
    path: 'teacherApply/:applyId/:title?',
    parse: { applyId: Number },
  },
};

/** The app's own addresses: pressed notifications and the bus button open them. */
export const linking = { prefixes: ['rezuvevozer://'], config: { screens } };

/** Anybody can write a link: one that cannot be decoded is taken as it stands. */
function decodable(path: string) {
  try {
    decodeURIComponent(path);
    return path;
  } catch {
    return path.replaceAll('%', '%25');
  }
}

/** What a link asks of the navigator; nothing for an address that is not the app's. */
export function getLinkAction(url: string): NavigationAction | undefined {
  const prefix = linking.prefixes.find((text) => url.startsWith(text));
  if (!prefix) return undefined;
  const { config } = linking;
  const state = getStateFromPath(decodable(url.slice(prefix.length)), config);
  const action = state && getActionFromState(state, config);
  if (action?.type !== 'NAVIGATE') return undefined;
  const { name, params } = action.payload as { name: string; params?: object };
  return CommonActions.navigate(name, params, { pop: true });
}
