import { type ComponentProps, type ReactNode, useEffect } from 'react';

import { ToastBase } from './ToastBase';
import { AnimatedContainer } from './ToastContainer';
import { toastLooks, type ToastType } from './toastLooks';
import { showToast } from './showToast';
import type { ToastOptions, ToastSettings } from './toastOptions';
import { addNewToastRef, getRef, removeOldToastRef, type ToastHandle } from './toastRefs';
import { useToast } from './useToast';

/** What draws a type of toast. */
type ToastRenderer = (
  toast: Pick<ToastSettings, 'type' | 'icon' | 'position'> &
    ToastHandle & { text: string; title: string; isVisible: boolean },
) => ReactNode;

interface ToastProps extends ToastOptions {
  /** Draws types in another way. */
  config?: Partial<Record<ToastType, ToastRenderer>>;
  /** Recordings leave the message out. */
  isPrivate?: boolean;
}

const drawBase: ToastRenderer = ({ type, icon, title, text }) => (
  <ToastBase type={type} icon={icon} title={title} text={text} />
);

/** The app's short message. There is one at a time and no queue. Its properties are the defaults of all. */
export function Toast({ config, isPrivate, ...defaultOptions }: ToastProps) {
  const { isVisible, text, title, options, show, hide, swipeAway } = useToast({ defaultOptions });
  const { type, icon, position, bottomOffset } = options;

  useEffect(() => {
    const handle = { show, hide };
    addNewToastRef(handle);
    return () => removeOldToastRef(handle);
  }, [show, hide]);

  const render = config?.[type] ?? (type in toastLooks && drawBase);
  if (!render) throw new Error(`Toast type: '${type}' does not exist.`);
  return (
    <AnimatedContainer
      position={position}
      isVisible={isVisible}
      bottomOffset={bottomOffset}
      isPrivate={isPrivate}
      onHide={swipeAway}
    >
      {render({ type, icon, position, text, title, isVisible, show, hide })}
    </AnimatedContainer>
  );
}

Toast.show = showToast;
Toast.hide = () => getRef()?.hide();

/** The same box as a part of a screen, for what people should know there: it stays where it is. */
export const ToastComponent = (box: ComponentProps<typeof ToastBase>) => (
  <ToastBase type="info" icon="exclamation" {...box} />
);
