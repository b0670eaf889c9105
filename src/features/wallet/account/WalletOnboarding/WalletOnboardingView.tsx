import { useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { followSideScroll } from '#/platform/scrollValue';
import { useWindowSize } from '#/platform/windowSize';
import { Button } from '#/ui/Button/Button';
import { Icon } from '#/ui/Icon/Icon';
import { Illustration } from '#/ui/Icon/Illustration';
import type { ImageName } from '#/ui/Icon/images';
import { CustomText, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import {
  onboardingNextEvent,
  onboardingSkipEvent,
  onboardingSuccessEvent,
} from '../onboardingEvents';

type PageName = 'welcome' | 'topUp' | 'transfer' | 'createCard' | 'qrPay';

const page = (name: PageName, image: ImageName) => ({
  text: `wallet.onboarding.${name}.title` as const,
  desc: `wallet.onboarding.${name}.desc` as const,
  image,
});
type Page = ReturnType<typeof page>;

const onboardingPages = [
  page('welcome', 'hosgeldin'),
  page('topUp', 'parayukle'),
  page('transfer', 'paratransferi'),
  page('createCard', 'kartolustur'),
  page('qrPay', 'qrileode'),
];

/** A page counts from here on. */
const IN_VIEW = 0.1;
/** Until a page has come to rest, in milliseconds: two quick presses move one page. */
const LOCK = 650;

export function WalletOnboardingView({
  closeWalletOnbarding,
}: {
  closeWalletOnbarding: () => void;
}) {
  const translate = useTranslate();
  const { width } = useWindowSize();
  const { top, bottom } = useSafeAreaInsets();
  const pages = useRef<ScrollView>(null);
  const lockedUntil = useRef(0);
  const [x] = useState(() => new Animated.Value(0));
  const [current, setCurrent] = useState(0);
  const isLast = current === onboardingPages.length - 1;

  const skip = () => {
    onboardingSkipEvent(current + 1);
    closeWalletOnbarding();
  };

  const goOn = () => {
    const now = Date.now();
    if (now < lockedUntil.current) return;
    lockedUntil.current = now + LOCK;
    if (isLast) {
      closeWalletOnbarding();
      return onboardingSuccessEvent();
    }
    pages.current?.scrollTo({ x: (current + 1) * width, animated: true });
    onboardingNextEvent(current + 1);
  };

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + 16 }]}>
      <Animated.ScrollView
        ref={pages}
        testID="onboarding-pages"
        style={styles.pages}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followSideScroll(x, ({ nativeEvent: { contentOffset, layoutMeasurement } }) =>
          setCurrent(firstInView(contentOffset.x / layoutMeasurement.width)),
        )}
      >
        {onboardingPages.map((item, index) => (
          <ListItem key={item.text} item={item} index={index} x={x} />
        ))}
      </Animated.ScrollView>
      <View style={[styles.bar, { top: top + 12 }]}>
        <Icon
          source="close_chips"
          color="BW-white"
          accessibilityLabel={translate('common.close')}
          onPress={skip}
        />
        <Heading weight="regular" color="BW-white" accessibilityRole="button" onPress={skip}>
          {translate('wallet.onboarding.skip')}
        </Heading>
      </View>
      <PaginationElement length={onboardingPages.length} x={x} />
      <Button
        size="large"
        color="BW-white"
        textColor="brand-red"
        text={translate(isLast ? 'common.close' : 'wallet.onboarding.next')}
        onPress={goOn}
        style={styles.button}
      />
    </View>
  );
}

/** The page on the left, until only a sliver of it is left. */
const firstInView = (position: number): number => Math.max(Math.floor(position + IN_VIEW), 0);

function ListItem({ item, index, x }: { item: Page; index: number; x: Animated.Value }) {
  const translate = useTranslate();
  const { width } = useWindowSize();
  return (
    <Animated.View style={[styles.page, { width, opacity: shareInView(x, index, width) }]}>
      <Illustration source={item.image} style={{ width, height: width }} />
      <CustomText typography="Title1" weight="bold" color="BW-white" textAlign="center">
        {translate(item.text)}
      </CustomText>
      <CustomText typography="Headline2I" color="BW-white" textAlign="center">
        {translate(item.desc)}
      </CustomText>
    </Animated.View>
  );
}

function PaginationElement({ length, x }: { length: number; x: Animated.Value }) {
  const { width } = useWindowSize();
  return (
    <View style={styles.dots}>
      {Array.from({ length }, (_, index) => (
        <View key={index} style={styles.dot}>
          <Animated.View style={[styles.fill, { opacity: shareInView(x, index, width) }]} />
        </View>
      ))}
    </View>
  );
}

/** 1 for the page that fills the window, 0 for all that are out of sight. */
const shareInView = (x: Animated.Value, index: number, width: number) =>
  x.interpolate({
    inputRange: [(index - 1) * width, index * width, (index + 1) * width],
    outputRange: [0, 1, 0],
    extrapolate: 'clamp',
  });

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', gap: 20, backgroundColor: colors['brand-red'] },
  bar: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  pages: { alignSelf: 'stretch' },
  page: { justifyContent: 'center', gap: 12, paddingHorizontal: 24 },
  dots: { flexDirection: 'row' },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 2,
    borderWidth: 1.3,
    borderRadius: 4,
    borderColor: colors['BW-white'],
    overflow: 'hidden',
  },
  fill: { flex: 1, backgroundColor: colors['BW-white'] },
  button: { width: 220, height: 44, borderRadius: 8 },
});
