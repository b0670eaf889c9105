/*
 * Draws a status number in a coloured pill, outlined by default and filled when selected. One
 * colour name serves the border, the filling and the text, and having no colour also means having
 * no badge. List rows use the small size and the filter chips the large one.
 */
import { StyleSheet, View } from 'react-native';

import { CustomText } from '#/ui/Text/Text';
import { type ColorName, colors } from '#/ui/theme/colors';

interface LogDiagnosticStatusBadgeProps {
  status: number;
  selected?: boolean;
  size?: 'default' | 'large';
}

/** A request without an answer has no status, and so no badge. */
export function LogDiagnosticStatusBadge({
  status,
  selected = false,
  size = 'default',
}: LogDiagnosticStatusBadgeProps) {
  const color = statusColor(status);
  if (!color) return null;

  return (
    <View
      style={[
        styles.pill,
        size === 'large' && styles.large,
        { borderColor: colors[color] },
        selected && { backgroundColor: colors[color] },
      ]}
    >
      <CustomText
        typography={size === 'large' ? 'Subtitle1' : 'Caption2'}
        weight="bold"
        color={selected ? 'BW-white' : color}
      >
        {status}
      </CustomText>
    </View>
  );
}

/**
 * The first match wins, so the order matters: 0 has to leave before the check for numbers below
 * 100. Then 204 is green, 304 blue, 404 orange, and both 504 and 99 are red.
 */
function statusColor(status: number): ColorName | undefined {
  if (!status) return undefined;
  if (status < 100 || status >= 500) return 'brand-red';
  if (status < 200) return 'blue-ocean';
  if (status < 300) return 'green-seafoam-type';
  if (status < 400) return 'brand-blue';
  return 'orange-2onestar';
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', paddingHorizontal: 6, borderWidth: 1, borderRadius: 9 },
  large: { paddingHorizontal: 12, paddingVertical: 3, borderRadius: 13 },
});
