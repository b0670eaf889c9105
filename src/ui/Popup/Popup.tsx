import { Fragment, useEffect } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  StatusBar,
  StyleSheet,
  View,
} from 'react-native';

import { hiddenFromRecording } from '#/platform/sessionRecording';

import { LoadingComponent } from '../Loading/LoadingComponent';
import { Answers, Content } from './Content';
import type { PopupOptions } from './popupOptions';
import { addNewPopupRef, getRef, removeOldPopupRef } from './popupRefObj';
import { PopupWindow } from './PopupWindow';
import { usePopup } from './usePopup';
import { styles } from './styles';

interface PopupProps {
  /** Recordings leave the dialog out. */
  isPrivate?: boolean;
}

/**
 * The app's one dialog, in the middle of a dimmed window. A new one replaces what the open one shows. Only
 * code closes it: neither a press beside the card nor the back key does.
 */
export function Popup({ isPrivate }: PopupProps) {
  const popup = usePopup();
  const { isVisible, options, show, hide, leavePage, showLoading, hideLoading } = popup;

  useEffect(() => {
    const handle = { show, hide, leavePage, showLoading, hideLoading };
    addNewPopupRef(handle);
    return () => removeOldPopupRef(handle);
  }, [show, hide, leavePage, showLoading, hideLoading]);

  // The start page needn't wait for the code of a window that nobody has opened yet.
  if (popup.opening === 0) return null;
  return (
    <PopupWindow isVisible={isVisible} label={options.title}>
      <StatusBar barStyle="light-content" />
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
        style={[styles.window, options.isBackdrop && StyleSheet.absoluteFill]}
        {...(isPrivate && hiddenFromRecording)}
      >
        {/* A long text must not push the buttons, the only way out, off the window. */}
        <ScrollView
          style={styles.card}
          contentContainerStyle={styles.cardContent}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
        >
          <Fragment key={popup.opening}>
            <Content {...options} />
            <View style={styles.answers}>
              <Answers {...options} onAnswer={popup.noteAnswer} />
            </View>
          </Fragment>
        </ScrollView>
      </KeyboardAvoidingView>
      {popup.isLoading && <LoadingComponent />}
    </PopupWindow>
  );
}

Popup.show = (options: PopupOptions) => getRef()?.show(options);
/** One that goes away with any of its buttons, before what the button does. A button is there when it has a text. */
Popup.ask = ({ onPressPrimaryButton, onPressSecondaryButton, ...options }: PopupOptions) => {
  const afterHiding = (handle?: () => void) => () => {
    Popup.hide();
    handle?.();
  };
  Popup.show({
    ...options,
    onPressPrimaryButton: afterHiding(onPressPrimaryButton),
    onPressSecondaryButton: options.secondaryButtonText
      ? afterHiding(onPressSecondaryButton)
      : undefined,
  });
};
/** Whoever has waited since then names the options: another popup may have taken the place. */
Popup.hide = (only?: PopupOptions) => getRef()?.hide(only);
/** For a link, which may lead to the page that is open, with something else on it. */
Popup.leavePage = () => getRef()?.leavePage();
Popup.showLoading = () => getRef()?.showLoading();
Popup.hideLoading = () => getRef()?.hideLoading();
