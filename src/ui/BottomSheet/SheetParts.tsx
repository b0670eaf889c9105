import { StyleSheet, View } from 'react-native';

import { HtmlDocument } from '#/platform/HtmlPage';

import { Answers } from '../Popup/Content';
import type { PopupOptions } from '../Popup/popupOptions';
import { colors } from '../theme/colors';

interface SheetAnswersProps {
  options: PopupOptions;
  /** Some of the text lies beneath them. */
  isTextCut: boolean;
}

/** The buttons of a dialog. They stay in sight, however long its text is. */
export const SheetAnswers = ({ options, isTextCut }: SheetAnswersProps) => (
  <>
    {isTextCut && <View style={styles.edge} />}
    <Answers {...options} />
  </>
);

interface SheetDocumentProps {
  html: string;
  /** What the footer covers. */
  footerHeight: number;
}

export const SheetDocument = ({ html, footerHeight }: SheetDocumentProps) => (
  <View style={[styles.document, { marginBottom: footerHeight }]}>
    <HtmlDocument html={html} />
  </View>
);

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 1,
    backgroundColor: colors['BW-lilia'],
  },
  document: { flex: 1, marginTop: 6, marginHorizontal: 16 },
});
