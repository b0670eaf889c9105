import { useEffect, useState } from 'react';

import { useLayer } from '../Screen/layers';
import { LoadingComponent } from './LoadingComponent';
import { getLoadingRef, setLoadingRef } from './loadingRef';

interface LoadingProps {
  /** Whether the veil is up from the start. */
  isVisible?: boolean;
}

/** The veil over the whole app while a person waits for a request. It doesn't count: one hide lowers it. */
export function Loading({ isVisible: isVisibleAtMount = false }: LoadingProps) {
  const [isVisible, setIsVisible] = useState(isVisibleAtMount);

  useEffect(() => {
    setLoadingRef({ show: () => setIsVisible(true), hide: () => setIsVisible(false) });
    return () => setLoadingRef(null);
  }, []);

  useLayer('veil', isVisible);
  return isVisible && <LoadingComponent />;
}

Loading.show = () => getLoadingRef()?.show();
Loading.hide = () => getLoadingRef()?.hide();
