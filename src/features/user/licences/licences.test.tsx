import { screen, userEvent } from '@testing-library/react-native';
import { renderWithApp } from '@/testing/renderWithApp';
import { License, LicenseDetail } from './License';
import { licences } from './table';

test('each package of the list opens its own terms', async () => {
  const { opened, unmount } = await renderWithApp(<License />);
  await userEvent.press(await screen.findByRole('button', { name: /^@expo\/devtools/ }));
  const [{ params } = {}] = opened;
  await unmount();
  await renderWithApp(<LicenseDetail />, { params });
  expect(screen.getByText(/^@expo\/devtools \d/)).toBeVisible();
  expect(screen.getByText(/Permission is hereby granted/)).toBeVisible();
});

test('a package without a text shows its name and version alone', async () => {
  const index = licences.findIndex(({ _licenseContent }) => !_licenseContent);
  await renderWithApp(<LicenseDetail />, { params: { index } });
  const { libraryName, version } = licences[index] ?? {};
  expect(screen.getByText(`${libraryName} ${version}`)).toBeVisible();
});
