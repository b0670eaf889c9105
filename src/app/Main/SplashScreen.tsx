import { useEffect, useEffectEvent } from 'react';

import { hideLaunchScreen } from '#/platform/launchScreen';
import { Splash } from '#/ui/Splash/Splash';

interface SplashScreenProps {
  /** The start-up no longer needs the splash. */
  hide: boolean;
  /** Called shortly before the splash fades, so that what comes next is drawn beneath it. */
  onHide: () => void;
}

const TIME_BEFORE_FADE = 1900;

export function SplashScreen({ hide, onHide }: SplashScreenProps) {
  const end = useEffectEvent(onHide);

  useEffect(() => {
    hideLaunchScreen();
    Splash.play();
  }, []);

  useEffect(() => {
    if (!hide) return;
    Splash.stop();
    setTimeout(end, TIME_BEFORE_FADE);
  }, [hide]);

  return <Splash />;
}
