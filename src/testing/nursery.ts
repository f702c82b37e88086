import { act } from '@testing-library/react-native';
import { sleep } from '@/common/async';
import { serverConfig } from '@/core/config';
import { type ApiEnvelope, buildUri, encode, FetchClient } from '@/core/http';
import { queryClient } from '@/core/query';
import { logout, type UserProfile } from '@/core/session';
import { authSlice, type BadgeState, store } from '@/core/store';
import { adoptState, rootReducer } from '@/core/store/rootReducer';
import { secrets } from '@/platform/secureStorage/index.fake';
import { entries } from '@/platform/storage/index.fake';
import { createNursery } from '../../service/nursery';
import { createDatabaseSocket } from './createDatabaseSocket';

export { renderHookWithApp, renderWithApp } from './renderWithApp';

/**
 * The nursery that answers every request of the test. `requests` and `journal` tell what the app
 * has asked for, `failures` lets something go wrong, `data` holds the records.
 */
export const nursery = createNursery({ print: () => {} });

globalThis.fetch = (input, init) => nursery.fetch(new Request(input, init));
globalThis.WebSocket = createDatabaseSocket(nursery);
FetchClient.initialize(logout);

/** Puts one of the nursery's accounts into the session, at the first of its institutions. */
export async function signIn(name = 'principal') {
  const { authHost, clientId, clientSecret } = serverConfig;
  const { setInstitution, setToken, setUser, setXZrContext } = authSlice.actions;

  const account = { username: `${name}@hidamari.example`, password: 'hidamari1' };
  const token = await FetchClient.post<{ access_token: string }>(
    `${authHost}/token`,
    { ...account, grant_type: 'password', scope: 'offline_access' },
    { headers: { Authorization: `Basic ${encode(`${clientId}:${clientSecret}`)}` } },
  );
  store.dispatch(setToken(token.data.access_token));

  const profile = await FetchClient.get<ApiEnvelope<UserProfile>>(
    buildUri('teachingV2', 'profile/zt/user'),
    { params: { withInstitutions: true } },
  );
  const { id, email, displayName, profileImageURL, institutions } = profile.data.data;
  store.dispatch(setUser({ id, email, displayName, profileImageURL }));
  const institution = institutions?.[0];
  if (!institution) throw new Error(`The account "${name}" has no institution.`);

  const { type, branch, workYear, teacherId, teacherType } = institution;
  const context = await FetchClient.post<ApiEnvelope<string>>(
    buildUri('gateway', 'zt/x-zr-context'),
    {
      userId: id,
      institutionId: institution.id,
      type,
      branches: [branch],
      year: workYear,
      teacherId,
      teacherType,
      teacherEmail: email,
      clientType: 'zt',
    },
  );
  store.dispatch(setXZrContext(context.data.data));
  store.dispatch(setInstitution(institution));
  nursery.journal.length = 0;
}

/** The counts that the nursery has for the principal. */
export const served: BadgeState = {
  home: { leave: 8, comment: 3, teacherApplyManage: 3 },
  calendar: 0,
  chat: 0,
  task: 1,
  user: 2,
};

/** Until every answer has reached the screen, and what else was started has had its time. */
export const settle = () =>
  act(async () => {
    do await sleep(20);
    while (queryClient.isFetching() + queryClient.isMutating() > 0);
  });

function closeAlerts() {
  const { alert } = window.device;
  for (let open = alert.current(); open; open = alert.current()) alert.press(open.buttons[0] ?? '');
}

afterEach(() => {
  const complaints = nursery.journal.flatMap(({ method, path, complaint }) =>
    complaint ? [`${method} ${path}: ${complaint}`] : [],
  );
  closeAlerts();
  queryClient.clear();
  entries.clear();
  secrets.clear();
  store.dispatch(adoptState(rootReducer(undefined, { type: 'start' })));
  FetchClient.retry = { count: 0 };
  nursery.reset();
  // A wrong request is a fault of the app, also when the test looks at something else.
  if (complaints.length > 0) throw new Error(complaints.join('\n'));
});
