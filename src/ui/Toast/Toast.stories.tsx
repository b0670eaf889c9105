import type { Meta, StoryObj } from '@storybook/react-native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '../Button/Button';
import { Toast, ToastComponent } from './Toast';
import { toastLooks, type ToastType } from './toastLooks';

const text = 'Adresin başarıyla kaydedildi.';
const withIcon = () => Toast.show({ text, icon: 'user_circle' });

function Sample() {
  useEffect(withIcon, []);

  return (
    <View style={styles.screen}>
      <Button variant="text" text="Open toast with icon" onPress={withIcon} />
      <Button variant="text" text="Open toast" onPress={() => Toast.show({ text })} />
      <Button
        variant="text"
        text="Open bottom toast"
        onPress={() => Toast.show({ text, position: 'bottom' })}
      />
      <Button variant="text" text="Hide toast" onPress={Toast.hide} />
      <Toast position="top" />
    </View>
  );
}

const meta = { title: 'Toast', component: Toast } satisfies Meta<typeof Toast>;

export default meta;

export const SampleStory: StoryObj<typeof meta> = { name: 'Sample', render: Sample };

const types = Object.keys(toastLooks) as ToastType[];

export const InPlace: StoryObj<typeof meta> = {
  name: 'In place',
  render: () => (
    <View style={styles.list}>
      {types.map((type) => (
        <ToastComponent key={type} type={type} icon="info_circle" title="Başlık" text={text} />
      ))}
      <ToastComponent type="info" icon="info_circle" text={text} />
    </View>
  ),
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', gap: 12 },
  list: { flex: 1, justifyContent: 'center', gap: 12, padding: 16 },
});
