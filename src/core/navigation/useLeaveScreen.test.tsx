import {
  createNavigationContainerRef,
  NavigationContainer,
  usePreventRemove,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useLeaveScreen, withoutFinished } from './useLeaveScreen';
import { useNavigation } from './useNavigation';

beforeEach(() => jest.useFakeTimers());

const Empty = () => null;
function Typed() {
  usePreventRemove(true, () => {});
  return null;
}

const useWays = () => ({ ...useLeaveScreen(), goBack: useNavigation().goBack });
type Ways = ReturnType<typeof useWays>;

async function openForm(before: string[] = []) {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, undefined>>();
  const ways: Ways[] = [];
  const Form = () => {
    const way = useWays();
    useEffect(() => void ways.push(way));
    return null;
  };
  await render(
    <NavigationContainer ref={container}>
      <Stack.Navigator UNSTABLE_router={withoutFinished}>
        <Stack.Screen name="setting" component={Empty} />
        <Stack.Screen name="nickName" component={Form} />
        <Stack.Screen name="sm" component={Empty} />
        <Stack.Screen name="aboutUs" component={Empty} />
        <Stack.Screen name="typed" component={Typed} />
        <Stack.Screen name="other" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const run = (step: () => void) =>
    act(async () => {
      step();
      await jest.advanceTimersByTimeAsync(200);
    });
  const go = (name: string) => run(() => container.navigate(name));
  for (const name of [...before, 'nickName']) await go(name);
  return {
    go,
    back: () => run(() => container.goBack()),
    /** A step through the browser's history, later, to so many of the screens that stand now. */
    prepareStep(count: number) {
      const state = container.getRootState();
      const then = state && {
        ...state,
        routes: state.routes.slice(0, count),
        index: count - 1,
      };
      return () => run(() => container.resetRoot(then));
    },
    end: (finish: (way: Ways) => void) => run(() => ways[0] && finish(ways[0])),
    routes: () => container.getRootState()?.routes.map(({ name }) => name),
    shown: () => container.getCurrentRoute()?.name,
  };
}

test('a form that has saved takes nobody away from where they have gone meanwhile', async () => {
  const open = await openForm();
  await open.end((way) => way.leaveScreen());
  expect(open.routes()).toEqual(['setting']);

  const covered = await openForm();
  await covered.go('sm');
  await covered.end((way) => way.leaveScreen());
  expect(covered.routes()).toEqual(['setting', 'sm']);
  expect(covered.shown()).toBe('sm');

  const closed = await openForm();
  await closed.back();
  await closed.go('sm');
  await closed.end((way) => way.leaveScreen());
  await closed.end((way) => way.replaceScreen('aboutUs'));
  expect(closed.routes()).toEqual(['setting', 'sm']);

  const replaced = await openForm();
  await replaced.go('sm');
  await replaced.end((way) => way.replaceScreen('aboutUs'));
  expect(replaced.routes()).toEqual(['setting', 'aboutUs', 'sm']);
});

test('whoever presses "back" just after saving goes back once', async () => {
  const form = await openForm(['sm']);
  await form.end((way) => {
    way.leaveScreen();
    way.goBack();
  });
  expect(form.routes()).toEqual(['setting', 'sm']);
});

test('what has saved a record may take its view along, but never the last screen', async () => {
  const form = await openForm();
  await form.end((way) => way.leaveTwoScreens());
  expect(form.routes()).toEqual(['setting', 'nickName']);

  const edited = await openForm(['sm']);
  await edited.go('aboutUs');
  await edited.end((way) => way.leaveTwoScreens());
  expect(edited.routes()).toEqual(['setting', 'aboutUs']);
  expect(edited.shown()).toBe('aboutUs');
});

test('work that is done leads back to where it began, or opens that in place of its own screens', async () => {
  const ends = async (before: string[], after: string[] = []) => {
    const form = await openForm(before);
    for (const name of after) await form.go(name);
    await form.end((way) => way.returnTo('aboutUs', ['sm']));
    return form.routes();
  };
  expect(await ends(['aboutUs', 'sm'])).toEqual(['setting', 'aboutUs']);
  expect(await ends(['aboutUs', 'typed', 'sm'])).toEqual([
    'setting',
    'aboutUs',
    'typed',
    'aboutUs',
  ]);
  expect(await ends(['sm'])).toEqual(['setting', 'aboutUs']);
  expect(await ends(['typed', 'sm'], ['other'])).toEqual(['setting', 'typed', 'aboutUs', 'other']);
});

test('the way to a screen further below spares a form that is being written', async () => {
  const free = await openForm(['sm', 'other']);
  await free.end((way) => way.leaveFor('sm'));
  expect(free.routes()).toEqual(['setting', 'sm']);

  const blocked = await openForm(['sm', 'typed', 'other']);
  await blocked.end((way) => way.leaveFor('sm'));
  expect(blocked.routes()).toEqual(['setting', 'sm', 'typed', 'other']);
});

test('no step through the history brings a finished form back', async () => {
  const saved = await openForm(['sm']);
  const toForm = saved.prepareStep(3);
  await saved.end((way) => way.leaveScreen());
  await toForm();
  expect(saved.routes()).toEqual(['setting', 'sm']);

  const edited = await openForm(['sm']);
  const toView = edited.prepareStep(2);
  await edited.end((way) => way.leaveTwoScreens());
  await toView();
  expect(edited.routes()).toEqual(['setting']);

  const covered = await openForm();
  const backToForm = covered.prepareStep(2);
  await covered.go('sm');
  await covered.go('aboutUs');
  await covered.end((way) => way.leaveScreen());
  await backToForm();
  expect(covered.routes()).toEqual(['setting', 'sm']);

  const unfinished = await openForm();
  const again = unfinished.prepareStep(2);
  await unfinished.back();
  await again();
  expect(unfinished.routes()).toEqual(['setting', 'nickName']);
});
