import { render, screen, userEvent } from '@testing-library/react-native';
import { vectorDrawings } from '.';
import { grayOf } from './menu';

describe('drawings', () => {
  it('take their own size, or the one they are given', async () => {
    const Day = vectorDrawings.tabs.calendars.active._31;
    const Bus = vectorDrawings.menu.bus_gray;
    if (!Day) throw new Error('There is no 31st');
    await render(
      <>
        <Day testID="day" accessibilityLabel="31" />
        <Bus testID="bus" accessibilityLabel="Bus" width={32} height={32} />
      </>,
    );
    expect(screen.getByTestId('day')).toHaveProp('bbWidth', 34);
    expect(screen.getByTestId('bus')).toHaveProp('bbHeight', 32);
  });

  it('are buttons when they can be pressed', async () => {
    const press = jest.fn();
    const Guide = vectorDrawings.guide.guide;
    await render(<Guide onPress={press} accessibilityLabel="Guide" />);
    await userEvent.press(screen.getByRole('button', { name: 'Guide' }));
    expect(press).toHaveBeenCalledTimes(1);
  });

  it('turn grey by lightness, and white stays white', () => {
    const light = (colour: string) => Number.parseInt(grayOf(colour).slice(1, 3), 16);
    expect(grayOf('#FFFFFF')).toBe('#ffffff');
    expect(light('#47627E')).toBeLessThan(light('#61AAEE'));
    expect(light('#61AAEE')).toBeLessThan(light('#FECD4E'));
  });
});
