import { StyleSheet } from 'react-native';

import { colors } from '../theme/colors';
import { FontNamesEnum } from '../theme/typography';

/** The height of a multi-line field's text area. */
export const MULTILINE_HEIGHT = 76;

export const PLACEHOLDER_COLOR = colors['BW-smoke'];

export const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderWidth: 1,
    borderRadius: 8,
    paddingLeft: 16,
    paddingRight: 12,
    paddingVertical: 12,
    backgroundColor: colors['BW-white'],
  },
  text: {
    flex: 1,
    minWidth: 0,
    height: 24,
    padding: 0,
    fontSize: 16,
    fontFamily: FontNamesEnum.regular,
    // The box shows the focus, so the browser's own frame goes.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  multiline: { height: MULTILINE_HEIGHT, textAlignVertical: 'top' },
  pickedText: { flex: 1, minHeight: 24 },
});
