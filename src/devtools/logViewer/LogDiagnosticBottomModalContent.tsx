/*
 * Lists the recorded requests with a search field, status chips and a button that clears the log.
 * The log as last read and the filter share one state, so both change in the same render. Typing
 * and chip presses go through change, while isWanted picks the rows and StatusChips works out its
 * own choices from the full list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { confirmInAlert } from '#/platform/systemAlert';
import { diagnosticLog } from '#/services/http/diagnosticLog';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { SearchInput } from '#/ui/Header/SearchInput';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';

import { isWanted, type LogFilter } from './logFilter';
import { LogDiagnostic } from './LogDiagnostic';
import { StatusChips } from './StatusChips';

/** The recorded requests, newest first, with what it takes to find one. */
export function LogDiagnosticBottomModalContent() {
  // Requests go on while somebody reads. The list stands still until the reader asks for another one.
  const [{ log, filter }, setShown] = useState(() => ({ log: diagnosticLog.read(), filter: all }));
  // A part overwrites only the members it names. A chip pressed again sends status: undefined,
  // which replaces the chosen status and so lifts that filter.
  const change = (part: Partial<LogFilter>) =>
    setShown({ log: diagnosticLog.read(), filter: { ...filter, ...part } });

  // This asks about the whole log, not about what the filter leaves. A search without a hit keeps
  // its field, so it can be changed.
  if (log.length === 0) {
    return (
      <CustomText typography="Subtitle1" color="BW-stone" textAlign="center" style={styles.empty}>
        No Log Data
      </CustomText>
    );
  }
  return (
    <View style={styles.content}>
      <View style={styles.tools}>
        <View style={styles.search}>
          <SearchInput
            value={filter.search}
            placeholder="Search"
            onChangeText={(search) => change({ search })}
          />
        </View>
        <Icon
          source="trash"
          color="BW-stone"
          accessibilityLabel="Clear All Logs"
          onPress={() => void clearLog()}
        />
      </View>
      <StatusChips log={log} filter={filter} onChange={(status) => change({ status })} />
      {log.map(
        (item, index) =>
          // New entries come in at the front, so an entry keeps its distance from the end.
          isWanted(item, filter) && <LogDiagnostic key={log.length - index} item={item} />,
      )}
    </View>
  );
}

/**
 * Without a status, entries of every status are wanted.
 */
const all: LogFilter = { search: '' };

/**
 * Emptying the log does not touch the copy in the component's state, so hiding the sheet is what
 * takes the old rows away. A refusal leaves both the log and the sheet as they were.
 */
async function clearLog() {
  const isSure = await confirmInAlert({
    title: 'Clear All Logs',
    message: 'Are you sure you want to clear all log data?',
    no: 'No',
    yes: 'Clear',
  });
  if (!isSure) return;
  diagnosticLog.write([]);
  CustomBottomSheet.hide();
}

const styles = StyleSheet.create({
  empty: { padding: 32 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  tools: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 8 },
  search: { flex: 1 },
});
