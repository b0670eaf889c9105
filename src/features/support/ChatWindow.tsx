import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
// The chat is an overlay of its own, as the popup is.
// eslint-disable-next-line @typescript-eslint/no-restricted-imports
import { KeyboardAvoidingView, Modal, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useProfile } from '#/features/auth/data/profile';
import { useAddress } from '#/features/address/useAddress';
import { chatTexts } from '#/i18n/chatTexts';
import { useTranslate } from '#/i18n/translate';
import { hiddenFromRecording } from '#/platform/sessionRecording';
import { env } from '#/services/env';
import { Icon } from '#/ui/Icon/Icon';
import { Popup } from '#/ui/Popup/Popup';
import { Caption, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { chatSender } from './data/chat';
import type { Chat } from './chat';
import { ChatBubble } from './ChatBubble';
import { ChatField } from './ChatField';
import { ClosingQuestion } from './ClosingQuestion';
import { useWindowInTurn } from './useWindowInTurn';

interface ChatWindowProps {
  chat: Chat;
  isPrivate?: boolean;
}

export function ChatWindow({ chat, isPrivate }: ChatWindowProps) {
  const { connection, language, messages, ...state } = useSyncExternalStore(
    chat.subscribe,
    chat.read,
  );
  const isVisible = useWindowInTurn(state.isVisible);
  const [isClosing, setIsClosing] = useState(false);
  const list = useRef<ScrollView>(null);
  const insets = useSafeAreaInsets();
  const t = useTranslate();
  const texts = chatTexts[language];
  useSender(chat);

  return (
    <Modal
      visible={isVisible}
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => (isClosing ? setIsClosing(false) : chat.hide())}
      aria-label={texts.header}
    >
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
        style={styles.window}
        {...(isPrivate && hiddenFromRecording)}
      >
        <View style={[styles.header, { paddingTop: insets.top + 12 }]}>
          <Icon source="alt_arrow_left" color="brand-red" onPress={chat.hide} />
          <Label textAlign="center" accessibilityRole="header" style={styles.title}>
            {texts.header}
          </Label>
          <Icon
            source="clear"
            color="brand-red"
            hitSlop={closeArea}
            onPress={() => setIsClosing(true)}
          />
        </View>
        {connection === 'lost' && (
          <Caption
            color="BW-white"
            textAlign="center"
            accessibilityRole="alert"
            style={styles.notice}
          >
            {t('network.error.header')}
          </Caption>
        )}
        <ScrollView
          ref={list}
          style={styles.body}
          contentContainerStyle={styles.messages}
          onContentSizeChange={() => list.current?.scrollToEnd()}
          keyboardShouldPersistTaps="handled"
          aria-live="polite"
        >
          {messages.map((message, index) => (
            <ChatBubble
              key={message.id}
              message={message}
              // A question that has been answered is answered.
              onPressButton={index === messages.length - 1 ? chat.say : undefined}
            />
          ))}
        </ScrollView>
        <ChatField hint={texts.hint} onSend={chat.say} bottomInset={insets.bottom} />
      </KeyboardAvoidingView>
      {isClosing && (
        <ClosingQuestion
          texts={texts}
          onYes={() => {
            setIsClosing(false);
            chat.end();
          }}
          onNo={() => setIsClosing(false)}
        />
      )}
      {/* iPhones show a window above another one only from within it. */}
      {isVisible && <Popup isPrivate={isPrivate} />}
    </Modal>
  );
}

/** Messages name who and where the user is now. */
function useSender(chat: Chat) {
  const profile = useProfile();
  const { location } = useAddress();
  useEffect(() => chat.setSender(chatSender(env.CHAT_BOT_CHANNEL, profile?.uid, location)));
}

const closeArea = { top: 6, right: 6, bottom: 6, left: 6 };

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors['BW-pearl'] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 12,
    backgroundColor: colors['BW-white'],
  },
  title: { flex: 1 },
  notice: { padding: 8, backgroundColor: colors['brand-red'] },
  body: { flex: 1 },
  messages: { gap: 6, padding: 16 },
});
