import { act, fireEvent, screen } from '@testing-library/react-native';
import { getFiscalYear } from '@/common/dates';
import { queryClient, queryKeys } from '@/core/query';
import { getContext } from '@/core/teacher';
import { signIn } from '@/testing/nursery';

/** The folder of the current work year. */
export const thisYear = `${getFiscalYear(new Date())}年度`;

export const press = async (name: string, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name: new RegExp(name), disabled: false }));

export const pressBackKey = () => act(() => window.device.backKey.press());

/** As the app does at its start: the file box opens with the teacher's rights. */
export async function signInWithContext(account?: string) {
  await signIn(account);
  await queryClient.prefetchQuery({ queryKey: queryKeys.context.toKey(), queryFn: getContext });
}
