import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CapsuleSelector } from '@/components/CapsuleSelector';
import { CheckBox } from '@/components/CheckBox';
import { Switch } from '@/components/Switch';
import { renderWithApp } from '@/testing/renderWithApp';

const tags = [
  { id: 1, name: '運動会' },
  { id: 2, name: '遠足' },
  { id: 3, name: '給食' },
];

test('chips report the whole choice in the order of the list, without what is not in it', async () => {
  const onSelectedChange = jest.fn();
  function Tags() {
    const [selected, setSelected] = useState<{ id: string | number }[]>([{ id: '1' }, { id: 9 }]);
    onSelectedChange.mockImplementation(setSelected);
    return (
      <CapsuleSelector dataList={tags} selected={selected} onSelectedChange={onSelectedChange} />
    );
  }
  await renderWithApp(<Tags />);
  expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();

  await fireEvent.press(screen.getByRole('checkbox', { name: '給食' }));
  await fireEvent.press(screen.getByRole('checkbox', { name: '運動会' }));
  expect(onSelectedChange).toHaveBeenLastCalledWith([tags[0], tags[2]]);
  await fireEvent.press(screen.getByRole('checkbox', { name: '給食', checked: true }));
  expect(onSelectedChange).toHaveBeenLastCalledWith([tags[0]]);
});

test('a check box reports the other state, a radio button too, and a disabled one nothing', async () => {
  const onPress = jest.fn();
  await renderWithApp(
    <>
      <CheckBox checked={false} text="既読" onPress={onPress} />
      <CheckBox checked checkedIcon="zp-radio-button-on" text="男" onPress={onPress} />
      <CheckBox checked disabled text="全員" onPress={onPress} />
    </>,
  );
  await fireEvent.press(screen.getByRole('checkbox', { name: '既読', checked: false }));
  await fireEvent.press(screen.getByRole('radio', { name: '男', checked: true }));
  await fireEvent.press(screen.getByRole('checkbox', { name: '全員', disabled: true }));
  expect(onPress.mock.calls).toEqual([[true], [false]]);
});

test('a switch reports its new value', async () => {
  const onValueChange = jest.fn();
  await renderWithApp(
    <Switch accessibilityLabel="通知" value={false} onValueChange={onValueChange} />,
  );
  await fireEvent(screen.getByRole('switch', { name: '通知' }), 'valueChange', true);
  expect(onValueChange.mock.calls).toEqual([[true]]);
});
