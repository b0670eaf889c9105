import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { Row } from '#/ui/Row/Row';
import { Body } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

interface ProgressStep {
  id: string;
  icon: IconName;
  text: string;
}

interface ProgressBarProps {
  /** Percent, or how many of the steps are done. */
  progress: number;
  isPercent?: boolean;
  data?: ProgressStep[];
}

/** How much of something is done: as a share, or step by step. */
export function ProgressBar({ progress, isPercent = false, data = [] }: ProgressBarProps) {
  const done = Math.min(progress, 100);
  const percent = isPercent ? done : (done * 100) / data.length;
  return (
    <View style={styles.track} role="progressbar" aria-valuenow={Math.round(percent) || 0}>
      {(isPercent || data.length > 0) && (
        <View style={[styles.fill, { width: `${Math.min(percent, 100)}%` }]} />
      )}
      {!isPercent &&
        data.map(({ id, icon, text }, index) => {
          const color = index < done ? 'BW-white' : 'green-seafoam-dark';
          return (
            <Row key={id} gap={4}>
              <Icon source={icon} color={color} size={14} />
              <Body color={color}>{text}</Body>
            </Row>
          );
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    height: 18,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors['green-seafoam'],
    backgroundColor: colors['green-seafoam-light'],
  },
  // Covers the track's border.
  fill: {
    position: 'absolute',
    top: -1,
    left: -1,
    height: 18,
    borderRadius: 16,
    backgroundColor: colors['green-5star'],
  },
});
