import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { onReturnToApp } from '#/platform/appActivity';
import { clockText } from '#/services/format/date';

import { CustomText } from '../Text/Text';
import type { ColorName } from '../theme/colors';
import type { TypographyName, TypographyWeight } from '../theme/typography';

interface CountdownProps {
  /** Seconds. */
  time: number;
  /** Each change starts the count anew. */
  restart?: boolean | number | string;
  /** Comes a second after 00:00 has shown, and once more when the app comes back after that. */
  onFinish: () => void;
  color?: ColorName;
  typography?: TypographyName;
  weight?: TypographyWeight;
}

/** Minutes and seconds that run down. The count ends with its screen. */
export const Countdown = (properties: CountdownProps) => (
  <Count key={`${properties.time} ${properties.restart}`} {...properties} />
);

function Count({
  time,
  onFinish,
  color = 'BW-stone',
  typography = 'Title1',
  weight = 'bold',
}: CountdownProps) {
  const [remaining, setRemaining] = useState(time);
  const finish = useEffectEvent(onFinish);

  useEffect(() => {
    // Each second follows from the end, so that a slow phone catches up.
    let end = Date.now() + time * 1000;
    let left = time;
    const count = () => {
      // The time left never grows, also when the phone's clock is put back.
      end = Math.min(end, Date.now() + left * 1000 + 499);
      left = Math.max(Math.round((end - Date.now()) / 1000), 0);
      setRemaining(left);
    };
    const tick = () => {
      if (left > 0) return count();
      stop();
      finish();
    };
    const stop = () => clearInterval(ticker);
    const goOn = () => {
      stop();
      count();
      ticker = setInterval(tick, 1000);
    };

    let ticker = setInterval(tick, 1000);
    const unsubscribe = onReturnToApp(goOn, stop);
    return () => {
      unsubscribe();
      stop();
    };
  }, [time]);

  return (
    <View style={styles.row}>
      <CustomText typography={typography} weight={weight} color={color} role="timer">
        {clockText(remaining)}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
