import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { press } from '#test/press';
import { renderWithApp } from '#test/render';

import { CustomBottomSheet } from '../BottomSheet/CustomBottomSheet';
import { PhoneNumberInput } from './PhoneNumberInput';

it.each([
  ['none', {}, ['+90', 'TR']],
  ['a code alone', { countryCode: '+358' }, ['+90', 'TR']],
  ['both codes', { countryCode: '+358', countryShortCode: 'AX' }, ['+358', 'AX']],
])('starts with the country of %s, and says so', (_, country, reported) => {
  const onChangeCountry = jest.fn();
  render(<PhoneNumberInput {...country} onChangeCountry={onChangeCountry} />);
  expect(onChangeCountry.mock.calls).toEqual([reported]);
});

it('changes the country and leaves the number alone', async () => {
  const onChangeCountry = jest.fn();
  renderWithApp(
    <>
      <PhoneNumberInput label="Telefon" value="555" onChangeCountry={onChangeCountry} />
      <CustomBottomSheet />
    </>,
  );
  await press('Ülke Kodu, +90');
  await userEvent.click(await screen.findByText('+93 Afghanistan'));
  await userEvent.click(screen.getByText('Seç'));

  expect(onChangeCountry).toHaveBeenLastCalledWith('+93', 'AF');
  expect(screen.getByRole('button', { name: 'Ülke Kodu, +93' })).toBeTruthy();
  expect(screen.getByLabelText<HTMLInputElement>('Telefon').value).toBe('555');
});
