import { Animated, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { KeepFocus } from '#/platform/KeepFocus';
import { Heading } from '#/ui/Text/Text';

import { closeBy, RoundButton } from '../RoundButton/RoundButton';
import { HEADER_MIN_HEIGHT } from '../rules/menuLayout';
import { SearchInput } from './SearchInput';
import { TITLE_FROM } from './useAnimation';

interface RestaurantHeaderButtonsProps {
  insetTop: number;
  /** How far the page has been scrolled. */
  animationValue: Animated.AnimatedInterpolation<number>;
  /** The restaurant's name: it appears once the one on the page is gone. */
  parallaxTitle?: string;
  search: string;
  /** The field is open, also while it is still empty. */
  isTyping: boolean;
  isFavorite?: boolean;
  onChangeSearchText: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  onPressCloseButton: () => void;
  onPressSearchButton: () => void;
  onPressOtherButton: () => void;
  setIsFavorite: () => void;
}

/** Floats above the page. While somebody searches, the field takes the place of all but the way back. */
export function RestaurantHeaderButtons({
  insetTop,
  animationValue,
  parallaxTitle,
  search,
  isTyping,
  isFavorite = false,
  onChangeSearchText,
  onFocus,
  onBlur,
  onPressCloseButton,
  onPressSearchButton,
  onPressOtherButton,
  setIsFavorite,
}: RestaurantHeaderButtonsProps) {
  const translate = useTranslate();
  const titleOpacity = animationValue.interpolate({
    inputRange: [TITLE_FROM, TITLE_FROM + 50],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <View style={[styles.bar, { top: insetTop }]}>
      {/* What it does depends on whether somebody types. */}
      <KeepFocus>
        <RoundButton source="alt_arrow_left" hitSlop={closeBy} onPress={onPressCloseButton} />
      </KeepFocus>
      {isTyping || search !== '' ? (
        <SearchInput
          value={search}
          onChangeText={onChangeSearchText}
          onFocus={onFocus}
          onBlur={onBlur}
        />
      ) : (
        <>
          <Animated.View style={[styles.title, { opacity: titleOpacity }]}>
            <Heading numberOfLines={1}>{parallaxTitle}</Heading>
          </Animated.View>
          <RoundButton
            source="search"
            accessibilityLabel={translate('restaurantDetail.searchInMenu')}
            onPress={onPressSearchButton}
          />
          <RoundButton
            source={isFavorite ? 'heart' : 'heart_outline'}
            isChecked={isFavorite}
            onPress={setIsFavorite}
          />
          <RoundButton
            source="menu_dots"
            accessibilityLabel={translate('restaurantDetail.other.title')}
            onPress={onPressOtherButton}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 1,
    left: 0,
    right: 0,
    height: HEADER_MIN_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    pointerEvents: 'box-none',
  },
  title: { flex: 1, pointerEvents: 'none' },
});
