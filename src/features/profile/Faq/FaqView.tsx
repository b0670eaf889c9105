import { ScrollView, StyleSheet } from 'react-native';

import { MenuItem } from '#/ui/MenuItem/MenuItem';
import { colors } from '#/ui/theme/colors';

import type { FaqGroup } from '../data/faq';

interface FaqViewProps {
  groups: FaqGroup[];
  onPress: (title: string) => void;
}

export const FaqView = ({ groups, onPress }: FaqViewProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.rows}>
    {groups.map(({ questionGroupTitle: title, iconUrl }, index) => (
      <MenuItem key={index} title={title} iconName={iconUrl} onPress={() => onPress(title)} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  rows: { gap: 12, padding: 16 },
});
