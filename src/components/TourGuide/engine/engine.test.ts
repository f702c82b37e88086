import { createTours } from './createTours';
import { getHighlight, placeTooltip } from './places';
import { measureZone } from './TourGuideZone';

const frame = () => jest.advanceTimersToNextTimer();

function createTour() {
  const { operations, ...tours } = createTours();
  const register = (...zones: number[]) =>
    zones.forEach((order) =>
      operations.registerStep('home', {
        name: String(order),
        order,
        text: '',
        target: { measure: async () => undefined },
        wrapper: { current: null },
      }),
    );
  operations.setTourKey('home');
  return { ...operations, ...tours, register, current: () => tours.shown.get().currentStep?.order };
}

beforeEach(() => jest.useFakeTimers());

test('steps go by number, and only a shown step is drawn anew', () => {
  const tour = createTour();
  const draw = jest.fn();
  tour.shown.subscribe(draw);
  tour.register(100, 7, 20, 6, 0);
  expect(draw).not.toHaveBeenCalled();

  const order: (number | undefined)[] = [];
  for (tour.start('home'); !tour.shown.get().isLastStep; tour.next()) order.push(tour.current());
  expect([...order, tour.current()]).toEqual([0, 6, 7, 20, 100]);
  tour.prev();
  expect(tour.current()).toBe(20);
  expect(draw).toHaveBeenCalledTimes(6);
});

test('a tour whose next zones have gone ends instead of showing nothing', () => {
  const tour = createTour();
  tour.register(1, 2);
  tour.start('home');
  tour.unregisterStep('home', '2');
  tour.next();
  expect(tour.current()).toBeUndefined();
});

test('a start waits 120 frames for the first zone', () => {
  const tour = createTour();
  tour.start('home');
  for (let count = 0; count < 119; count += 1) frame();
  tour.register(1);
  frame();
  expect(tour.current()).toBe(1);

  tour.stop();
  tour.unregisterStep('home', '1');
  tour.start('home');
  for (let count = 0; count < 121; count += 1) frame();
  tour.register(1);
  frame();
  expect(tour.current()).toBeUndefined();
  tour.start('home');
  expect(tour.current()).toBe(1);
});

test.each([
  [5, { left: 103, top: 198, width: 74, height: 44 }],
  [undefined, { left: 98, top: 198, width: 84, height: 44 }],
])('with a radius of %s a highlight surrounds its control', async (radius, highlight) => {
  jest.useRealTimers();
  const view = { measureInWindow: (report: Function) => report(100, 200, 80, 40) };
  const rect = await measureZone({ current: view } as never, radius);
  expect(rect && getHighlight(rect, 0)).toEqual(highlight);
});

test.each([
  ['a header button', { left: 320, top: 50, width: 34, height: 40 }],
  ['a tab', { left: 0, top: 760, width: 78, height: 50 }],
  ['a menu', { left: 200, top: 380, width: 60, height: 80 }],
])('the tooltip of %s covers nothing of it and stays on screen', (_, highlight) => {
  const screen = { width: 390, height: 844 };
  const edges = { top: 47, bottom: 34 };
  const { left, top, width, height } = placeTooltip(
    highlight,
    { width: 360, height: 130 },
    screen,
    edges,
  );
  expect(top >= highlight.top + highlight.height || top + height <= highlight.top).toBe(true);
  expect(left >= 0 && left + width <= screen.width).toBe(true);
  expect(top >= edges.top && top + height <= screen.height - edges.bottom).toBe(true);
});
