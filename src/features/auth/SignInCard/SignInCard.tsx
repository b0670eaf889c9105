import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { Body, Title } from '#/ui/Text/Text';

import { cardOnRed } from './cardOnRed';
import { SignUpHeaderImage } from './SignUpHeaderImage';
import { useKeyboardHeight } from './useKeyboardHeight';

interface SignInCardProps extends PropsWithChildren {
  title: string;
  description?: string;
  /** How far the card rises above an open keyboard, whose height this is given. */
  rise: (keyboardHeight: number) => number;
  /** Comes with each touch of the page. */
  onTouch?: () => void;
}

/** The page of a step towards signing in: a card on red, beneath the operator's picture. */
export function SignInCard({ title, description, rise, onTouch, children }: SignInCardProps) {
  const { data: settings } = useGetAppSettings();
  const appIcon = settings?.generalSettings?.appLoginPageImageUri;
  const keyboardHeight = useKeyboardHeight();
  const isRaised = Boolean(appIcon) && keyboardHeight > 0;

  return (
    <View
      style={styles.page}
      onStartShouldSetResponderCapture={() => {
        onTouch?.();
        return false;
      }}
    >
      <View style={cardOnRed.band} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <SignUpHeaderImage appIcon={appIcon} />
        <View
          style={[
            cardOnRed.card,
            isRaised && { transform: [{ translateY: -rise(keyboardHeight) }] },
          ]}
        >
          <Title>{title}</Title>
          {description && <Body>{description}</Body>}
          {children}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
});
