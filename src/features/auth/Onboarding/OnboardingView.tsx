import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { useWindowSize } from '#/platform/windowSize';
import { Button } from '#/ui/Button/Button';
import { Icon } from '#/ui/Icon/Icon';
import { colors } from '#/ui/theme/colors';

import {
  onboardingNextEvent,
  onboardingSkipEvent,
  onboardingSuccessEvent,
} from './onboardingEvents';
import { PermissionsPage, WelcomePage } from './OnboardingPages';

interface OnboardingViewProps {
  /** The introduction has been read. */
  onPress: () => void;
}

export function OnboardingView({ onPress }: OnboardingViewProps) {
  const t = useTranslate();
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowSize();
  const pages = useRef<ScrollView>(null);
  const lastOffset = useRef(0);
  const isFinished = useRef(false);
  const [isSecondOpen, setIsSecondOpen] = useState(false);
  /** Goes up each time the second page opens, and stands in the events. */
  const [step, setStep] = useState(1);

  const setSecondOpen = (isOpen: boolean) => {
    if (isOpen === isSecondOpen) return;
    setIsSecondOpen(isOpen);
    if (isOpen) setStep(step + 1);
  };

  const openSecond = (report: (step: number) => void) => {
    report(step);
    setSecondOpen(true);
    pages.current?.scrollTo({ x: width, animated: true });
  };

  const goOn = () => {
    if (!isSecondOpen) return openSecond(onboardingNextEvent);
    if (isFinished.current) return;
    isFinished.current = true;
    onboardingSuccessEvent();
    onPress();
  };

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={pages}
        testID="onboarding-pages"
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.page}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          const isGoingBack = contentOffset.x < lastOffset.current;
          lastOffset.current = contentOffset.x;
          // On the way between the pages the last one still counts.
          if (contentOffset.x >= width - 1) setSecondOpen(true);
          else if (contentOffset.x <= 1 && isGoingBack) setSecondOpen(false);
        }}
      >
        <View style={[styles.page, { width }]}>
          <WelcomePage />
        </View>
        <View style={[styles.page, { width }]}>
          <PermissionsPage />
        </View>
      </ScrollView>
      {!isSecondOpen && (
        <Icon
          source="close_chips"
          color="brand-red"
          size={30}
          containerStyle={[styles.close, { top: top + 16 }]}
          accessibilityLabel={t('common.close')}
          accessibilityRole="button"
          onPress={() => openSecond(onboardingSkipEvent)}
        />
      )}
      <Button
        size="large"
        text={t('onboarding.button.title.continue')}
        onPress={goOn}
        style={[styles.button, { marginBottom: bottom + 16 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { height: '100%' },
  screen: { flex: 1, backgroundColor: colors['BW-white'] },
  // A ground of its own: the picture beneath has the button's colour.
  close: {
    position: 'absolute',
    left: 16,
    borderRadius: 15,
    backgroundColor: colors['BW-white'],
  },
  button: { marginHorizontal: 16 },
});
