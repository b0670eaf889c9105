import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Input, type InputHandle } from '#/ui/Input/Input';
import { colors } from '#/ui/theme/colors';

interface ChatFieldProps {
  hint: string;
  onSend: (text: string) => void;
  bottomInset: number;
}

export function ChatField({ hint, onSend, bottomInset }: ChatFieldProps) {
  const [text, setText] = useState('');
  const field = useRef<InputHandle>(null);
  const t = useTranslate();

  const send = () => {
    if (!text.trim()) return;
    onSend(text.trim());
    field.current?.onChangeText('');
  };

  return (
    <View style={[styles.bar, { paddingBottom: bottomInset + 12 }]}>
      <Input
        ref={field}
        onChangeText={setText}
        placeholder={hint}
        aria-label={hint}
        hideClearIcon
        returnKeyType="send"
        submitBehavior="submit"
        onSubmitEditing={send}
        viewStyle={styles.field}
      />
      <Icon
        source="send_alt_filled"
        color={text.trim() ? 'brand-red' : 'BW-disable'}
        onPress={send}
        accessibilityLabel={t('wallet.home.components.wallet.send')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: colors['BW-white'],
  },
  field: { flex: 1 },
});
