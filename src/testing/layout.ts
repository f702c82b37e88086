type Report = (x: number, y: number, width: number, height: number) => void;
interface NativeMethods {
  default: { measureInWindow: jest.Mock<void, [Report]> };
}

/** Views measure themselves before a menu opens at their side; without a screen, all stand at its top. */
jest
  .requireActual<NativeMethods>('@react-native/jest-preset/jest/MockNativeMethods')
  .default.measureInWindow.mockImplementation((report) => report(0, 0, 100, 44));
