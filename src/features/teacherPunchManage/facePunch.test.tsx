import { act, screen } from '@testing-library/react-native';
import { store, teacherPunchSettingSlice } from '@/core/store';
import { answerAlert } from '@/testing/alerts';
import { nursery, settle } from '@/testing/nursery';
import { bodies, openAs } from '@/testing/openAs';
import '@/testing/operationLog';
import { findAndPress, press } from '@/testing/press';
import { FacePunch } from './components/facePunch/FacePunch';

const { faceCamera, feedback } = window.device;
const stranger = new Uint8Array([137, 80, 78, 71, 1]);
const unknown = /^顔が登録されません/;
const search = 'POST search/teacher';

beforeEach(() => {
  feedback.played.length = 0;
});

/** One look at a face, and what the service says to it. */
async function look(image?: Uint8Array) {
  await act(() => {
    faceCamera.see(image ? { image } : {});
  });
  await settle();
}
async function open() {
  await openAs('principal', <FacePunch onClose={jest.fn()} show />);
  // The teacher whom the camera sees by itself.
  const { id = 0 } = nursery.data.teachers.find(({ email }) => email.startsWith('teacher@')) ?? {};
  const [known] = nursery.data.faces;
  const portrait = btoa(String.fromCharCode(137, 80, 78, 71));
  if (known) Object.assign(known, { teacherId: id, picture: portrait });
  return id;
}

test('staff punch by their face, one after the other', async () => {
  const teacherId = await open();
  nursery.data.staffPunches = [];
  await act(() => faceCamera.blur());
  expect(screen.getByText('※枠に顔を近づけてください。')).toBeVisible();
  await look();
  expect(feedback.played).toEqual(['detection-success']);
  expect(screen.queryByTestId('faceCamera')).toBeNull();

  await findAndPress(/出勤/);
  await settle();
  expect(bodies('POST teacher-punch/zt/today')).toEqual([
    { punchOperationMethod: 2, punchActionType: 1, teacherId },
  ]);
  expect(screen.getByText('受け付けました')).toBeVisible();
  await press('続けて打刻');
  expect(screen.getByTestId('faceCamera')).toBeVisible();
});

test('a punch that is answered when the next one stands there is not said to be theirs', async () => {
  await open();
  nursery.data.staffPunches = [];
  const { id, name } = nursery.data.teachers.find((it) => it.email.startsWith('principal@'))!;
  nursery.data.faces[1] = {
    ...nursery.data.faces[0]!,
    teacherId: id,
    picture: btoa(String.fromCharCode(...stranger)),
  };
  await look();
  const late = nursery.failures.next('POST teacher-punch/zt/today', { hold: true });
  await findAndPress(/退勤/);
  await findAndPress(/出勤/);
  await findAndPress('続けて打刻');
  await act(() => {
    faceCamera.see({ image: stranger });
  });
  expect(await screen.findByText(name)).toBeVisible();
  late.lift();
  expect(await screen.findByText('受け付けました')).toBeVisible();
  expect(screen.getByText('桜井 あかね')).toBeVisible();
  expect(screen.queryByText(name)).toBeNull();
});

test('every fourth miss says that the face is not registered, until somebody is recognised', async () => {
  await open();
  for (let count = 0; count < 3; count += 1) await look(stranger);
  expect(screen.queryByText(unknown)).toBeNull();
  await look(stranger);
  expect(screen.getByText(unknown)).toBeVisible();
  await act(() => faceCamera.blur());
  expect(screen.queryByText('※枠に顔を近づけてください。')).toBeNull();
  for (let count = 0; count < 3; count += 1) await look(stranger);
  expect(feedback.played).toEqual(['detection-failure']);

  await act(() => {
    store.dispatch(teacherPunchSettingSlice.actions.set({ mute: true }));
  });
  await look(stranger);
  await look();
  expect(feedback.played).toEqual(['detection-failure']);
  expect(await screen.findByText('桜井 あかね')).toBeVisible();
});

test('one search at a time, and none after a failed one', async () => {
  await open();
  const slow = nursery.failures.next(search, { hold: true, status: 500 });
  await act(() => {
    faceCamera.see({});
  });
  expect(faceCamera.see({})).toBe(false);
  slow.lift();
  await settle();
  await answerAlert('内部エラー');
  expect(faceCamera.see({})).toBe(false);
  expect(nursery.requests(search)).toHaveLength(1);
});
