import { renderHook } from '@testing-library/react-native';
import type { DetectedFace } from '@/platform/faceCamera';
import { nursery, signIn } from '@/testing/nursery';
import { registryTeacherFace, recognizeTeacherFaceList } from './api';
import { useMaskLayer } from './components/overlay/useMaskLayer';
import { getClearestFace, judgeFace } from './components/register/judgeFrames';

const face: DetectedFace = {
  trackId: 1,
  angleX: 15,
  angleY: -15,
  faceTopLeftX: 260,
  faceTopLeftY: 250,
  faceWidth: 200,
  faceHeight: 200,
  originImageWidth: 720,
  originImageHeight: 800,
  blurryValue: 5,
  image: new Uint8Array([137, 80, 78, 71]),
};

test.each([
  { width: 360, height: 400, x: 41, y: 36, side: 278 },
  { width: 640, height: 480, x: 135, y: 30, side: 370 },
])('the square for a face in a view of $width × $height', async ({ x, y, side, ...view }) => {
  const { result } = await renderHook(() => useMaskLayer(view));
  const { innerRect, bottomRightArc } = result.current;
  expect(innerRect).toMatchObject({ topLeft: { x, y }, width: side, height: side });
  const [right, bottom] = [x + side, y + side];
  expect(bottomRightArc).toEqual({
    startPoint: { x: right + 2, y: bottom - 50 },
    arcStart: { x: right + 2, y: bottom - 10 },
    arcEnd: { x: right - 10, y: bottom + 2 },
    endPoint: { x: right - 50, y: bottom + 2 },
  });
});

// The square is 278 wide, in a picture twice as large as the view: 111.2 is a fifth of it.
test.each<[string, Partial<DetectedFace>]>([
  ['Success', {}],
  ['Success', { faceTopLeftX: 260 + 111 }],
  ['Outside', { faceTopLeftX: 260 + 112, angleX: 20 }],
  ['Up', { angleX: 20, angleY: 20 }],
  ['Down', { angleX: -16 }],
  ['Right', { angleY: 16 }],
  ['Left', { angleY: -16 }],
])('says "%s" of a face with %j', async (verdict, change) => {
  const { result } = await renderHook(() => useMaskLayer({ width: 360, height: 400 }));
  expect(judgeFace({ ...face, ...change }, result.current)).toBe(verdict);
});

test.each([
  { scores: [4, 3, 3.5, 5, 2.9], chosen: 3 },
  { scores: [4, 3, 5, 2.9, 2.9], chosen: undefined },
])('goes on with a frame only when four of five are sharp: $scores', ({ scores, chosen }) => {
  const frames = scores.map((blurryValue) => ({ ...face, blurryValue }));
  expect(getClearestFace(frames)?.blurryValue).toBe(chosen);
});

test('the service gets the bytes of the picture alone, and its answers find their faces', async () => {
  await signIn();
  const { id = 0 } = nursery.data.teachers.find(({ email }) => email.startsWith('principal')) ?? {};
  // A part of a larger piece of memory, as a camera gives it.
  const memory = new Uint8Array([1, 2, 137, 80, 78, 71, 250, 9]);
  await registryTeacherFace(id, memory.subarray(2, 7));

  const known = { ...face, trackId: 7, image: new Uint8Array([137, 80, 78, 71, 250]) };
  const match = { trackId: 7, extendTag: id, extendName: '小山 千鶴' };
  expect(await recognizeTeacherFaceList([face, known, face])).toEqual([match]);

  const answer = { extendTag: id, extendName: '' };
  nursery.failures.next('POST search/teacher', { body: { data: [answer, answer] } });
  expect(await recognizeTeacherFaceList([known])).toEqual([]);
});
