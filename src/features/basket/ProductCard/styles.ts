import { StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';

const COUNTER_HEIGHT = 28;
const IMAGE_WIDTH = 76;
const TILE_WIDTH = 160;
const TILE_IMAGE_HEIGHT = 119;

export const commonStyles = StyleSheet.create({
  badges: { position: 'absolute', top: 4, left: 4, alignItems: 'flex-start', gap: 2 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 4,
    borderRadius: 6,
  },
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 8,
  },
  counter: { flexDirection: 'row', alignItems: 'center', height: COUNTER_HEIGHT },
  filledCircle: {
    width: 22,
    height: 22,
    margin: 1,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { width: 24, textAlign: 'center' },
  deletePanel: { minWidth: 70 },
  deleteButton: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 16,
    backgroundColor: colors['red-firetruck'],
  },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4 },
  measured: {
    position: 'absolute',
    left: 0,
    right: 0,
    opacity: 0,
    pointerEvents: 'none',
  },
});

export const horizontalStyles = StyleSheet.create({
  card: { padding: 16, backgroundColor: colors['BW-white'] },
  separator: { borderBottomWidth: 1, borderBottomColor: colors['BW-lilia'] },
  row: { flexDirection: 'row', gap: 12 },
  // Narrow phones have less for it than the picture needs.
  imageColumn: { flex: 5, minWidth: IMAGE_WIDTH },
  image: { ...frame, borderRadius: 8, width: IMAGE_WIDTH, height: 58 },
  content: { flex: 17, gap: 4 },
  besideCounter: { minHeight: COUNTER_HEIGHT, marginRight: 84 },
  counter: { position: 'absolute', right: 16, bottom: 16 },
});

export const carouselStyles = StyleSheet.create({
  card: {
    width: TILE_WIDTH,
    marginRight: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors['BW-disable'],
    backgroundColor: colors['BW-white'],
    overflow: 'hidden',
  },
  image: { height: TILE_IMAGE_HEIGHT },
  name: { height: 54, marginTop: 8, marginHorizontal: 8 },
  narrow: { marginRight: 36 },
  wide: { marginRight: 84 },
  prices: { margin: 8, marginTop: 4, minHeight: 18 },
  counter: { position: 'absolute', right: 6, top: TILE_IMAGE_HEIGHT + 4 },
  withoutImage: { top: 4 },
});
