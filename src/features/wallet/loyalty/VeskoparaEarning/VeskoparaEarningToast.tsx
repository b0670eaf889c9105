import type { PropsWithChildren } from 'react';

import type { IconName } from '#/ui/Icon/icons';
import { Body } from '#/ui/Text/Text';
import { ToastBase } from '#/ui/Toast/ToastBase';
import { ToastTextColor as usualTextColor, type ToastType } from '#/ui/Toast/toastLooks';

/** A darker red than the floating toast's: this box stays, and its text is read. */
export const ToastTextColor = { ...usualTextColor, error: 'red-chilipepper' } as const;

interface VeskoparaEarningToastProps extends PropsWithChildren {
  type?: ToastType;
  icon?: IconName;
  /** The address of a picture that stands before the icon. */
  iconUrl?: string;
}

/** A message about loyalty money that stands in a page: in the look of a toast, but it stays. */
export const VeskoparaEarningToast = ({
  type = 'default',
  icon,
  iconUrl,
  children,
}: VeskoparaEarningToastProps) => (
  <ToastBase type={type} icon={icon} iconUrl={iconUrl} color={ToastTextColor[type]}>
    <Body color={ToastTextColor[type]}>{children}</Body>
  </ToastBase>
);
