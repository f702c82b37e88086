import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { useIsLandscape, useOrientationChange } from './useWindow';

test('the window has one size class and a long side', async () => {
  const { result } = await renderHook(() => ({ ...useOrientationChange(), ...useIsLandscape() }));
  const measure = async (width: number, height: number) => {
    const window = { width, height, scale: 2, fontScale: 1 };
    await act(async () => Dimensions.set({ window, screen: window }));
    const { isLandscape, shortSideLength, ...size } = result.current;
    const classes = Object.entries(size).filter(([, value]) => value === true);
    return [classes.map(([name]) => name).join(), isLandscape, shortSideLength];
  };
  expect(await measure(320, 568)).toEqual(['isSmallDevice', false, 320]);
  expect(await measure(321, 568)).toEqual(['isNormalDevice', false, 321]);
  expect(await measure(767, 1024)).toEqual(['isNormalDevice', false, 767]);
  expect(await measure(800, 800)).toEqual(['isLargeDevice', false, 800]);
  expect(await measure(1366, 1024)).toEqual(['isSuperLargeDevice', true, 1024]);
});
