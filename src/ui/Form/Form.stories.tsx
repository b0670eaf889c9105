import type { Meta, StoryObj } from '@storybook/react-native';
import { StyleSheet, View } from 'react-native';
import { object, string } from 'yup';

import { Input } from '../Input/Input';
import { textField } from './fields';
import { FormPage } from './FormPage';
import { useForm } from './useForm';

const rules = object({
  name: string().required('Ad alanı boş bırakılamaz.').min(2, 'Ad en az iki karakter olmalıdır.'),
  email: string().email('E-mail uygun formatta değil.'),
});

const initial = { name: '', email: '', street: '', building: '', floor: '', flat: '', note: '' };

function Address() {
  const form = useForm({
    initial,
    rules,
    onSubmit: () => new Promise((resolve) => setTimeout(resolve, 1000)),
  });
  return (
    <FormPage button={{ text: 'Kaydet', disabled: form.isSubmitting, onPress: form.submit }}>
      <Input {...textField(form, 'name')} label="Ad" isRequired maxLength={50} />
      <Input {...textField(form, 'email')} label="E-mail" inputMode="email" />
      <Input {...textField(form, 'street')} label="Cadde" />
      <View style={styles.row}>
        <Input {...textField(form, 'building')} label="Bina No" viewStyle={styles.short} />
        <Input {...textField(form, 'floor')} label="Kat" viewStyle={styles.short} />
        <Input {...textField(form, 'flat')} label="Daire No" viewStyle={styles.short} />
      </View>
      <Input {...textField(form, 'note')} label="Adres Tarifi" multiline />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  short: { flex: 1 },
});

const meta = { title: 'FormPage', component: Address } satisfies Meta<typeof Address>;

export default meta;

export const Default: StoryObj<typeof meta> = {};
