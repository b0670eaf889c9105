/*
 * Draws a row of status chips that narrow the request list. It keeps no state: the choices come
 * from the log and the filter, and a press only reports the new choice to the parent, which passes
 * the changed filter back.
 */
import { StyleSheet, View } from 'react-native';

import type { DiagnosticLogEntry } from '#/services/http/diagnosticLog';
import { Touchable } from '#/ui/Touchable/Touchable';

import { type LogFilter, offeredStatuses } from './logFilter';
import { LogDiagnosticStatusBadge } from './LogDiagnosticStatusBadge';

interface StatusChipsProps {
  log: DiagnosticLogEntry[];
  filter: LogFilter;
  /** Gets no status when the chosen one is pressed again. */
  onChange: (status?: number) => void;
}

export function StatusChips({ log, filter, onChange }: StatusChipsProps) {
  const statuses = offeredStatuses(log, filter);
  // One status is no choice, but the row stays while a status is chosen, so that it can be lifted
  // again. Status 0 counts here too: 200 and 0 give a row with the single chip 200.
  if (statuses.length < 2 && filter.status === undefined) return null;

  return (
    <View style={styles.chips}>
      {/* Without an answer there is no status to read on a chip. */}
      {statuses.filter(Boolean).map((status) => {
        const selected = status === filter.status;
        return (
          <Touchable
            key={status}
            aria-pressed={selected}
            onPress={() => onChange(selected ? undefined : status)}
          >
            <LogDiagnosticStatusBadge status={status} selected={selected} size="large" />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The minimum height keeps the row's place when a search leaves it without chips.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, minHeight: 32, paddingBottom: 8 },
});
