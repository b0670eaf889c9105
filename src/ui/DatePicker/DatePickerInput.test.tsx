import { screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { press } from '#test/press';
import { renderWithApp } from '#test/render';

import { CustomBottomSheet } from '../BottomSheet/CustomBottomSheet';

import { DatePickerInput } from './DatePickerInput';

const onSelected = jest.fn();

async function open(value: string, initialDate?: number) {
  onSelected.mockClear();
  renderWithApp(
    <>
      <DatePickerInput
        label="Tarih"
        value={value}
        initialDate={initialDate}
        maxYear={1906}
        onSelected={onSelected}
      />
      <CustomBottomSheet />
    </>,
  );
  await press(/^Tarih/);
  await screen.findByRole('button', { name: 'Onayla' });
}

const choose = (column: string, title: string) =>
  userEvent.click(
    within(screen.getByRole('radiogroup', { name: column })).getByRole('radio', { name: title }),
  );
const confirm = () => screen.getByRole('button', { name: 'Onayla' });
const marked = () =>
  screen.queryAllByRole('radio', { checked: true }).map((row) => row.textContent);

test('a day is confirmed only while its month has it', async () => {
  await open('31/01/1904');
  expect(marked()).toEqual(['31', 'Ocak', '1904']);

  await choose('Ay', 'Şubat');
  expect(confirm().getAttribute('aria-disabled')).toBe('true');

  await choose('Gün', '29');
  await userEvent.click(confirm());
  const midnight = Date.parse('1904-02-29T00:00:00+03:00');
  expect(onSelected.mock.calls).toEqual([[midnight, '29 Şubat 1904']]);
  expect(screen.getByRole('button', { name: 'Tarih, 29 Şubat 1904' })).toBeTruthy();
  expect(CustomBottomSheet.getState()).toBe(false);
});

test.each([
  ['31.01.1904', undefined, []],
  ['31/01/1904', new Date(1905, 4, 3).getTime(), ['03', 'Mayıs', '1905']],
])('opened on %s and %s', async (value, initialDate, rows) => {
  await open(value, initialDate);
  expect(marked()).toEqual(rows);
  await userEvent.click(screen.getByTestId('sheet-backdrop'));
  expect(onSelected).not.toHaveBeenCalled();
});
