import { StyleSheet, View } from 'react-native';

import { openLink } from '#/platform/appLinks';
import { Icon } from '#/ui/Icon/Icon';
import { Body, CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { ChatMessage } from './chat';
import { type ChatLine, readChatText } from './rules/chatText';

interface ChatBubbleProps {
  message: ChatMessage;
  /** Without it the message's buttons are gone. */
  onPressButton?: (title: string) => void;
}

export function ChatBubble({ message, onPressButton }: ChatBubbleProps) {
  const { text, isOwn, hasArrived, buttons = [] } = message;
  if (isOwn) {
    return (
      <View style={[styles.bubble, styles.own, !hasArrived && styles.underWay]}>
        <Body color="BW-white">{text}</Body>
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <Icon source="logo_circled" size={24} />
      <View style={styles.answer}>
        <View style={[styles.bubble, styles.theirs]}>
          {readChatText(text).map((line, index) => (
            <Line key={index} {...line} />
          ))}
        </View>
        {onPressButton &&
          buttons.map(({ title }) => (
            <Touchable
              key={title}
              onPress={() => onPressButton(title)}
              accessibilityRole="button"
              style={styles.button}
            >
              <Body color="BW-jet" textAlign="center">
                {title}
              </Body>
            </Touchable>
          ))}
      </View>
    </View>
  );
}

const Line = ({ spans, bullet }: ChatLine) => (
  <View style={styles.line}>
    {bullet && <Body color="BW-jet">{bullet}</Body>}
    <Body color="BW-jet" style={styles.lineText}>
      {spans.map(({ text, isBold, isItalic, link }, index) => (
        <CustomText
          key={index}
          weight={isBold ? 'bold' : 'regular'}
          decoration={link ? 'underline' : 'none'}
          style={isItalic && styles.italic}
          {...(link && { onPress: () => openLink(link), accessibilityRole: 'link' })}
        >
          {text}
        </CustomText>
      ))}
    </Body>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingRight: 40 },
  answer: { flexShrink: 1, gap: 6 },
  bubble: { alignSelf: 'flex-start', gap: 4, padding: 12, borderRadius: 12 },
  theirs: { borderTopLeftRadius: 2, backgroundColor: colors['BW-white'] },
  own: {
    alignSelf: 'flex-end',
    maxWidth: '80%',
    borderBottomRightRadius: 2,
    backgroundColor: colors['brand-red'],
  },
  underWay: { opacity: 0.6 },
  line: { flexDirection: 'row', gap: 6 },
  lineText: { flexShrink: 1 },
  italic: { fontStyle: 'italic' },
  button: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors['brand-red'],
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
  },
});
