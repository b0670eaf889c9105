import { Modal } from 'react-native';

import type { PopupWindowProps } from './PopupWindow.types';

/** The window above the pages that a popup fades in and out with. */
export const PopupWindow = ({ isVisible, label, children }: PopupWindowProps) => (
  <Modal
    visible={isVisible}
    transparent
    animationType="fade"
    statusBarTranslucent
    navigationBarTranslucent
    aria-label={label}
  >
    {children}
  </Modal>
);
