/*
 * Closes the bottom sheet's content with a dividing line and one button. The button only hides the
 * sheet: it opens no page and stores no answer.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Button } from '#/ui/Button/Button';
import { colors } from '#/ui/theme/colors';

export function AtRestaurantBottomSheetFooter() {
  const translate = useTranslate();
  return (
    <>
      <View style={styles.line} />
      <Button
        variant="outlined"
        color="secondary"
        size="large"
        text={translate('split.atRestaurantButtonText')}
        onPress={CustomBottomSheet.hide}
      />
    </>
  );
}

/**
 * The line is positioned absolutely, so it spans the full width of its container without taking up
 * height or pushing the button down.
 */
const styles = StyleSheet.create({
  // At the upper edge of the sheet's footer, where the restaurants end.
  line: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 1,
    backgroundColor: colors['BW-lilia'],
  },
});
