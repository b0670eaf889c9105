/*
 * Shows the whole `animations` table in Storybook, each picture with its name beneath.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { StyleSheet, View } from 'react-native';

import { Animation } from '#/platform/Animation';

import { CustomText } from '../Text/Text';
import { colors } from '../theme/colors';
import { animations } from './animations';

/**
 * The component needs a source, so one is given here, but the story below draws its own pictures
 * and doesn't use it.
 */
const meta = {
  title: 'Animations',
  component: Animation,
  args: { source: animations.logo },
} satisfies Meta<typeof Animation>;

export default meta;

/**
 * Goes through the table itself, so a new entry turns up without a change here.
 */
export const All: StoryObj<typeof meta> = {
  render: () => (
    <View style={styles.grid}>
      {Object.entries(animations).map(([name, source]) => (
        <View key={name} style={styles.cell}>
          <Animation source={source} style={styles.picture} />
          <CustomText typography="Caption2">{name}</CustomText>
        </View>
      ))}
    </View>
  ),
};

/**
 * Cells of half the width make two columns; the grey ground shows the whole area of a picture.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, padding: 12 },
  cell: { alignItems: 'center', gap: 4, width: '50%' },
  picture: { width: 90, height: 90, backgroundColor: colors['BS-grey'] },
});
