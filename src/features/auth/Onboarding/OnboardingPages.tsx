import { Platform, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { constants } from '#/services/constants';
import { BoldText } from '#/ui/BoldText/BoldText';
import { Illustration } from '#/ui/Icon/Illustration';
import type { ImageName } from '#/ui/Icon/images';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

const bold = (text: string) => `**${text}**`;

export function WelcomePage() {
  const t = useTranslate();
  return (
    <Page
      image="onboarding_brand"
      title={t('onboarding.title.part1')}
      lines={[
        t('onboarding.description.part1') + bold(t('onboarding.description.bold.part1')),
        bold(t('onboarding.description.bold.part2')) + t('onboarding.description.part2'),
        t('onboarding.description.part3'),
      ]}
    />
  );
}

/** Tells why the phone will ask for permissions in a moment. */
export function PermissionsPage() {
  const t = useTranslate();
  const and = t('onboarding.description.swipe.part2');
  const permissions =
    Platform.OS === 'ios'
      ? t('onboarding.description.swipe.part7')
      : t('onboarding.description.swipe.android.part7');
  return (
    <Page
      image="onboarding_brand_2"
      title={t('onboarding.swipe.title.part1')}
      lines={[
        bold(t('onboarding.description.swipe.part1')) +
          and +
          bold(t('onboarding.description.swipe.part3')),
        bold(t('onboarding.description.swipe.part4')) + t('onboarding.description.swipe.part5'),
        t('onboarding.description.swipe.part6') +
          bold(permissions) +
          and +
          bold(t('onboarding.description.swipe.part8')),
        bold(t('onboarding.description.swipe.part9')),
      ]}
    />
  );
}

interface PageProps {
  image: ImageName;
  title: string;
  lines: string[];
}

const Page = ({ image, title, lines }: PageProps) => (
  <View style={styles.page}>
    <Illustration source={image} fit="cover" style={styles.image} />
    <View style={styles.texts}>
      <CustomText typography="LargeTitle1" weight="bold" color="BW-jet" textAlign="center">
        {title}
      </CustomText>
      <View>
        {lines.map((line) => (
          <BoldText
            key={line}
            typography="Headline1"
            color="BW-jet"
            textAlign="center"
            text={line}
          />
        ))}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', backgroundColor: colors['BW-white'] },
  image: { width: '100%', height: Math.min(375, constants.height * 0.5) },
  texts: { flex: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 24 },
});
