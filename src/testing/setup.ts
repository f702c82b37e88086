import { moveClock, testStart } from '../../service/clock';
import { issueSignature } from '../../service/storage';
import './layout';

moveClock(testStart - Date.now());

jest.mock('react-native/Libraries/Modal/Modal', () => jest.requireActual('./ModalWindow'));
jest.mock('react-native/Libraries/Components/ScrollView/ScrollView', () =>
  jest.requireActual('./ScrollView'),
);
jest.mock('react-native-pager-view', () => jest.requireActual('./PagerView'));

// The settings of a build that talks to the nursery in the same process.
Object.assign(process.env, {
  EXPO_PUBLIC_API_SERVER: 'http://nursery/api',
  EXPO_PUBLIC_AUTH_SERVER: 'http://nursery/auth',
  EXPO_PUBLIC_PUBLIC_SERVER: 'http://nursery/public',
  EXPO_PUBLIC_HELP_SITE: 'http://nursery/public',
  EXPO_PUBLIC_CHAT_SERVER: 'http://nursery/chat-page',
  EXPO_PUBLIC_BLOB_SERVER: 'http://nursery/storage/{account}',
  EXPO_PUBLIC_TEST_CONTAINER_URL: 'http://nursery/storage/hidamari/gallery',
  EXPO_PUBLIC_TEST_CONTAINER_KEY: issueSignature('gallery', new Date('2100-01-01'), 0),
  EXPO_PUBLIC_FIREBASE_DATABASE_URL: 'http://localhost:8080',
  EXPO_PUBLIC_CLIENT_ID: 'test',
  EXPO_PUBLIC_CLIENT_SECRET: 'secret',
  EXPO_PUBLIC_SERVER_NAME: 'test',
});
