import type { PropsWithChildren } from 'react';

export type PopupWindowProps = PropsWithChildren<{ isVisible: boolean; label?: string }>;
