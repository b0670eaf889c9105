import { StyleSheet } from 'react-native';

import { ChatBot } from '#/features/support/ChatBot';
import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { Row } from '#/ui/Row/Row';
import { CustomText } from '#/ui/Text/Text';
import { type ColorName, colors } from '#/ui/theme/colors';
import type { TypographyName } from '#/ui/theme/typography';

export const AnnouncementTypes = { error: 'error', info: 'info' } as const;
type AnnouncementType = keyof typeof AnnouncementTypes;

interface Look {
  color: ColorName;
  background: ColorName;
  border: ColorName;
  typography: TypographyName;
  icon: IconName;
}

const looks: Record<AnnouncementType, Look> = {
  error: {
    color: 'brand-red',
    background: 'red-firetruck',
    border: 'red-firetruck-dark',
    typography: 'Caption1',
    icon: 'danger_circle',
  },
  info: {
    color: 'orange-valencia-type',
    background: 'orange-valencia-light',
    border: 'orange-valencia-dark',
    typography: 'Subtitle1',
    icon: 'info_circle',
  },
};

interface WalletAnnouncementProps {
  message: string;
  type: AnnouncementType;
}

/** A notice in the wallet's pages. A fault leads to live support, wherever its text is pressed. */
export function WalletAnnouncement({ message, type }: WalletAnnouncementProps) {
  const t = useTranslate();
  const { color, background, border, typography, icon } = looks[type];
  const isError = type === AnnouncementTypes.error;

  return (
    <Row
      gap={8}
      style={[styles.box, { backgroundColor: colors[background], borderColor: colors[border] }]}
    >
      <Icon source={icon} color={color} size={24} />
      <CustomText
        typography={typography}
        color={color}
        onPress={isError ? () => ChatBot.show() : undefined}
        style={styles.text}
      >
        {message}
        {isError && (
          <>
            {' '}
            <CustomText decoration="underline">{t('common.chatWithUs')}</CustomText>
          </>
        )}
      </CustomText>
    </Row>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  text: { flex: 1 },
});
