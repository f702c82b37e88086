import { render, screen } from '@testing-library/react-native';
import { SvgPicture } from '.';

const square = '<svg viewBox="0 0 2 2"><path d="M0 0h2v2H0z"/></svg>';

test.each([
  ['a picture', square, 1],
  ['a text that is cut off', square.slice(0, 40), 0],
  ['no document at all', 'Service Unavailable', 0],
  ['nothing', '', 0],
])('%s leaves the screen standing', async (_, svg, drawings) => {
  await render(<SvgPicture svg={svg} label="QR" />);
  expect(screen.getByLabelText('QR').children).toHaveLength(drawings);
});
