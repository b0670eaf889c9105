import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
} from '@gorhom/bottom-sheet';
import { useEffect, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { useFocusInside } from '#/platform/keyboardFocus';
import { useFirstStop } from '#/platform/readerFocus';
import { hiddenFromRecording } from '#/platform/sessionRecording';

import { useCoveredProps, useLayer } from '../Screen/layers';
import { OverlayBody } from '../Screen/OverlayBody';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import { FailedPage } from '../TroublePage/FailedPage';
import { getBottomSheetModalRef } from './bottomSheetModalRef';
import { lengthOf, restingHeights } from './restingHeights';
import { FixedBottomSheetModal, ScrollableBottomSheetModal } from './SheetBodies';
import type { SheetController } from './sheetController';
import { SheetAnswers, SheetFooter, SheetFooterContext } from './SheetFooter';
import { VisiblePart } from './VisiblePart';

interface SheetWindowProps {
  sheet: SheetController;
  /** Recordings leave the sheet out. */
  isPrivate?: boolean;
}

/** The sheet while it is open. */
export function SheetWindow({ sheet, isPrivate }: SheetWindowProps) {
  const { themeColor } = useTheme();
  useLayer('sheet');
  const state = useSyncExternalStore(sheet.subscribe, sheet.read);
  const { opening, visible, properties, heights } = state;
  const { snapPoints = ['93%'], header, options, activityIndicatorColor = themeColor } = properties;
  const { height: window } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();

  const wanted = snapPoints.join();
  useEffect(() => sheet.restAtLowest(), [sheet, wanted]);

  // A dialog is as long as its texts.
  const isScrollable = properties.scrollable || options !== undefined;
  const parts = isScrollable ? heights : { ...heights, body: 0 };
  const resting = restingHeights(snapPoints, parts, window, isScrollable ? 0 : bottom);
  const isTextCut = lengthOf(parts) > Math.max(...resting);
  const body = { ...properties, footerHeight: heights.footer };
  const footer = options ? (
    <SheetAnswers options={options} isTextCut={isTextCut} />
  ) : (
    properties.footer
  );

  return (
    <View
      ref={useFocusInside()}
      tabIndex={-1}
      role="dialog"
      aria-modal
      aria-label={options?.title}
      style={styles.window}
      testID="bottom-sheet"
      {...(isPrivate && hiddenFromRecording)}
      {...useCoveredProps('sheet')}
    >
      <SheetFooterContext value={{ footer, onLayout: sheet.measure('footer') }}>
        <BottomSheet
          key={opening}
          ref={(view) => sheet.setView(view)}
          snapPoints={resting}
          enableDynamicSizing={false}
          enablePanDownToClose
          handleComponent={Handle}
          backdropComponent={Backdrop}
          backgroundComponent={Background}
          animationConfigs={slide}
          footerComponent={footer ? SheetFooter : undefined}
          {...sheet.noticesOf(opening)}
          // As one element the sheet would hide everything in it from screen readers.
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
        >
          <OverlayBody
            fallback={(retry) => (
              <FixedBottomSheetModal footerHeight={heights.footer}>
                <FailedPage isSmall onRetry={retry} />
              </FixedBottomSheetModal>
            )}
          >
            <View onLayout={sheet.measure('header')}>{header}</View>
            {visible ? (
              <VisiblePart>
                {isScrollable ? (
                  <ScrollableBottomSheetModal {...body} onLayout={sheet.measure('body')} />
                ) : (
                  <FixedBottomSheetModal {...body} />
                )}
              </VisiblePart>
            ) : (
              <ActivityIndicator size="large" color={colors[activityIndicatorColor]} />
            )}
          </OverlayBody>
        </BottomSheet>
      </SheetFooterContext>
    </View>
  );
}

function Handle() {
  const t = useTranslate();
  const stop = useFirstStop(t('common.close'), () => getBottomSheetModalRef()?.hide());
  return (
    <View style={styles.handle} {...stop}>
      <View style={styles.handleBar} />
    </View>
  );
}

/** The library's own one introduces itself to screen readers as a slider, in English. */
const Background = ({ style }: BottomSheetBackgroundProps) => (
  <View style={[styles.background, style]} />
);

function Backdrop(properties: BottomSheetBackdropProps) {
  const t = useTranslate();
  return (
    <BottomSheetBackdrop
      {...properties}
      appearsOnIndex={1}
      disappearsOnIndex={-1}
      accessibilityLabel={t('common.close')}
      accessibilityHint=" "
    />
  );
}

/** The body waits until the sheet rests, and the spring that iPhones have by default takes 700 ms for that. */
const slide = { duration: 250, easing: Easing.out(Easing.exp) };

const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'box-none',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  background: { borderRadius: 15, backgroundColor: colors['BW-white'] },
  handle: { alignItems: 'center', paddingVertical: 10 },
  handleBar: { width: 45, height: 4, borderRadius: 2, backgroundColor: colors['BS-grey'] },
});
