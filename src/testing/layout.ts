type Report = (x: number, y: number, width: number, height: number) => void;
interface NativeMethods {
  default: { measureInWindow: jest.Mock<void, [Report]> };
}

/** Views measure themselves before a menu opens at their side; without a screen, all stand at its top. */
jest
  .requireActual<NativeMethods>('@react-native/jest-preset/jest/MockNativeMethods')
  .default.measureInWindow.mockImplementation((report) => report(0, 0, 100, 44));

/** Lists measure themselves to learn which rows are in sight: here, some forty. */
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const place = { x: 0, y: 0, width: 390 };
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: () => ({ ...place, height: 2000 }),
    measureFirstChildLayout: () => ({ ...place, height: 2000 }),
    measureItemLayout: () => ({ ...place, height: 50 }),
  };
});
