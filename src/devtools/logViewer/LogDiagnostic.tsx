/*
 * Draws one row of the request list, and below it the details once the row is pressed. The line
 * sums up method, status, time and path. The details are mounted only while the row is open, so
 * their texts are not built for closed rows, and closing a row also forgets which of its
 * accordions were open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DiagnosticLogEntry } from '#/services/http/diagnosticLog';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import { diagnosticFormatDate } from './diagnosticText';
import { LogDetails } from './LogDetails';
import { LogDiagnosticStatusBadge } from './LogDiagnosticStatusBadge';

interface LogDiagnosticProps {
  item: DiagnosticLogEntry;
}

/** One recorded request: a line that unfolds. */
export function LogDiagnostic({ item }: LogDiagnosticProps) {
  // This lives as long as the row stays mounted, so a filter that hides the entry also folds it.
  // The list's key has to stay with the entry, or another request would inherit the open state.
  const [isExpanded, setIsExpanded] = useState(false);

  return (
    <View style={styles.item}>
      <Touchable
        style={styles.line}
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
      >
        <View style={styles.facts}>
          <CustomText typography="Caption1" weight="bold" color="BW-jet">
            {item.method}
          </CustomText>
          <LogDiagnosticStatusBadge status={item.status} />
          <CustomText typography="Caption2" color="BW-stone">
            {diagnosticFormatDate(item.time, 'short')}
          </CustomText>
        </View>
        <CustomText typography="Caption1" color="BW-jet" style={styles.path}>
          {item.url}
        </CustomText>
        <Icon
          source="alt_arrow_right_20"
          color="BW-smoke"
          containerStyle={isExpanded ? styles.up : styles.down}
        />
      </Touchable>
      {isExpanded && <LogDetails item={item} />}
    </View>
  );
}

/**
 * The fixed width of the facts lets all paths start at the same place, and minWidth 0 lets a long
 * path wrap instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  item: { borderBottomWidth: 1, borderColor: colors['BS-grey'] },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  facts: { width: 84, gap: 2 },
  path: { flex: 1, minWidth: 0 },
  down: { transform: [{ rotate: '90deg' }] },
  up: { transform: [{ rotate: '270deg' }] },
});
