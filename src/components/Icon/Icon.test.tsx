import { render, screen, userEvent } from '@testing-library/react-native';
import { Icon } from '.';

describe('Icon', () => {
  it('draws the glyphs at their places in the font', async () => {
    await render(
      <>
        <Icon name="zt-back" />
        <Icon name="calendar1" />
        <Icon name="calendar31" />
        <Icon name="zt-cancel-publish" />
        <Icon name="mono-7" />
      </>,
    );
    for (const character of ['\uE93A', '\uE90F', '\uE92D', '\uE9C6', '7']) {
      expect(screen.getByText(character, { includeHiddenElements: true })).toHaveStyle({
        fontFamily: 'icomoon',
        fontSize: 13,
        color: '#9B9B9B',
      });
    }
  });

  it('is a button when it can be pressed, and otherwise a picture only when it has a label', async () => {
    const press = jest.fn();
    await render(
      <>
        <Icon name="zt-more" onPress={press} accessibilityLabel="More" />
        <Icon name="zp-warn" accessibilityLabel="Warning" />
        <Icon name="zt-details" testID="decoration" />
      </>,
    );
    await userEvent.press(screen.getByRole('button', { name: 'More' }));
    expect(press).toHaveBeenCalledTimes(1);
    expect(screen.getByRole('img', { name: 'Warning' })).toBeVisible();
    expect(screen.queryByTestId('decoration')).toBeNull();
  });
});
