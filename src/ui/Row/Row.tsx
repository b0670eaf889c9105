import { StyleSheet, View, type ViewProps } from 'react-native';

interface RowProps extends ViewProps {
  gap: number;
}

/** Side by side, each in the middle of the line. */
export const Row = ({ gap, style, ...view }: RowProps) => (
  <View {...view} style={[styles.row, style, { gap }]} />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
