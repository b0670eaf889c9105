import { ChatBot } from '#/features/support/ChatBot';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Loading } from '#/ui/Loading/Loading';
import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';

import { useIsServiceClosed } from './gates/serverStatus';
import { useIsOnPrivateRoute } from './privateRoutes';

/** What lies above all pages, the lowest first. Above a private page it is as private. */
export function Overlays() {
  const isPrivate = useIsOnPrivateRoute();
  // The service may say late that it is closed: by then people have opened something.
  const isClosed = useIsServiceClosed();
  return (
    <>
      <Toast position="top" isPrivate={isPrivate} />
      {!isClosed && (
        <>
          <CustomBottomSheet isPrivate={isPrivate} />
          <Popup isPrivate={isPrivate} />
          <ChatBot isPrivate={isPrivate} />
          <Loading />
        </>
      )}
    </>
  );
}
