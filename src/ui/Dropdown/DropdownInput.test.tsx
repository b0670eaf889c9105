import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { press } from '#test/press';
import { renderWithApp } from '#test/render';

import { CustomBottomSheet } from '../BottomSheet/CustomBottomSheet';
import { Toast } from '../Toast/Toast';
import { DropdownInput } from './DropdownInput';

const data = ['Ankara', 'İzmir'].map((title, index) => ({ title, value: index }));
const pressText = (text: string) => userEvent.click(screen.getByText(text));
const open = async () => {
  await press('Şehir');
  await screen.findByText('Seç');
};

it.each([
  ['the row that was scrolled into the band', ['İzmir', 'Seç'], [[1, data[1]]]],
  ['the first row when none was known', ['Seç'], [[0, data[0]]]],
  ['nothing when it is closed', ['İzmir', 'Kapat'], []],
])('reports %s', async (_, presses, reports) => {
  const onSelected = jest.fn();
  renderWithApp(
    <>
      <DropdownInput label="Şehir" data={data} initialIndex={-1} onSelected={onSelected} />
      <CustomBottomSheet />
    </>,
  );
  await open();
  for (const text of presses) await pressText(text);

  expect(onSelected.mock.calls).toEqual(reports);
  expect(CustomBottomSheet.getState()).toBe(false);
});

it('waits for a list that has yet to come, and says when it does not', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('No answer')).mockResolvedValue(data);
  renderWithApp(
    <>
      <DropdownInput label="Şehir" load={load} onSelected={() => undefined} />
      <CustomBottomSheet />
      <Toast position="top" />
    </>,
  );
  await press('Şehir');
  expect(await screen.findByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
  expect(screen.queryByText('Seç')).toBeNull();
  await open();
  expect(screen.getByText('Ankara')).toBeTruthy();
});
