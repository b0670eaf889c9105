import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { object, string } from 'yup';

import { press, pressTwice } from '#test/press';
import { renderWithApp } from '#test/render';

import { Button } from '../Button/Button';
import { Input } from '../Input/Input';
import { textField } from './fields';
import { firstErrors } from './firstErrors';
import { useForm } from './useForm';

const rules = object({
  name: string()
    .matches(/^[a-z]+$/i, 'letters')
    .required('missing')
    .min(2, 'short'),
  email: string().email('format'),
});

interface Person {
  name: string;
  email: string;
}

function PersonForm({ person, save }: { person: Person; save: (values: Person) => unknown }) {
  const form = useForm({ initial: person, rules, onSubmit: (values) => save(values) });
  return (
    <>
      <Input {...textField(form, 'name')} label="Ad" />
      <Input {...textField(form, 'email')} label="E-mail" />
      <Button text="Kaydet" disabled={!form.isChanged} onPress={form.submit} />
    </>
  );
}

const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name);

it.each([
  ['', 'a@b.co', { name: 'missing' }],
  ['3', '', { name: 'letters' }],
  ['A', 'a', { name: 'short', email: 'format' }],
  ['Ada', '', {}],
])('names the first broken rule of each field: "%s", "%s"', (name, email, errors) => {
  expect(firstErrors(rules, { name, email })).toEqual(errors);
});

it('keeps what was entered when an answer arrives, and fills the other fields', async () => {
  const save = jest.fn();
  const { rerender } = renderWithApp(<PersonForm person={{ name: '', email: '' }} save={save} />);
  await userEvent.type(field('Ad'), 'Ada');
  rerender(<PersonForm person={{ name: 'Deniz', email: 'deniz@example.com' }} save={save} />);
  expect(field('Ad').value).toBe('Ada');
  expect(field('E-mail').value).toBe('deniz@example.com');

  await press('Kaydet');
  expect(save.mock.calls).toEqual([[{ name: 'Ada', email: 'deniz@example.com' }]]);
});

it('says what is wrong from the first try on, and hands on valid values alone', async () => {
  const save = jest.fn();
  renderWithApp(<PersonForm person={{ name: 'Ada', email: '' }} save={save} />);
  const button = screen.getByRole('button', { name: 'Kaydet' });
  expect(button.getAttribute('aria-disabled')).toBe('true');

  await userEvent.type(field('E-mail'), 'ada');
  expect(screen.queryByText('format')).toBeNull();
  await press('Kaydet');
  expect(screen.getByText('format')).toBeTruthy();
  expect(save).not.toHaveBeenCalled();

  await userEvent.type(field('E-mail'), '@example.com');
  expect(screen.queryByText('format')).toBeNull();
});

it('saves once at a time', async () => {
  let end = () => {};
  const save = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  renderWithApp(<PersonForm person={{ name: 'Ada', email: '' }} save={save} />);
  await userEvent.type(field('Ad'), 'm');
  await pressTwice('Kaydet');
  expect(save).toHaveBeenCalledTimes(1);

  await act(async () => end());
  await press('Kaydet');
  expect(save).toHaveBeenCalledTimes(2);
});
