import type { PropsWithChildren } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { constants } from '#/services/constants';
import { Illustration } from '#/ui/Icon/Illustration';
import type { ImageName } from '#/ui/Icon/images';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

export function WelcomePage() {
  const t = useTranslate();
  return (
    <Page image="onboarding_brand" title={t('onboarding.title.part1')}>
      <Line>
        {t('onboarding.description.part1')}
        <Bold>{t('onboarding.description.bold.part1')}</Bold>
      </Line>
      <Line>
        <Bold>{t('onboarding.description.bold.part2')}</Bold>
        {t('onboarding.description.part2')}
      </Line>
      <Line>{t('onboarding.description.part3')}</Line>
    </Page>
  );
}

/** Tells why the phone will ask for permissions in a moment. */
export function PermissionsPage() {
  const t = useTranslate();
  const permissions =
    Platform.OS === 'ios'
      ? t('onboarding.description.swipe.part7')
      : t('onboarding.description.swipe.android.part7');
  return (
    <Page image="onboarding_brand_2" title={t('onboarding.swipe.title.part1')}>
      <Line>
        <Bold>{t('onboarding.description.swipe.part1')}</Bold>
        {t('onboarding.description.swipe.part2')}
        <Bold>{t('onboarding.description.swipe.part3')}</Bold>
      </Line>
      <Line>
        <Bold>{t('onboarding.description.swipe.part4')}</Bold>
        {t('onboarding.description.swipe.part5')}
      </Line>
      <Line>
        {t('onboarding.description.swipe.part6')}
        <Bold>{permissions}</Bold>
        {t('onboarding.description.swipe.part2')}
        <Bold>{t('onboarding.description.swipe.part8')}</Bold>
      </Line>
      <Line>
        <Bold>{t('onboarding.description.swipe.part9')}</Bold>
      </Line>
    </Page>
  );
}

interface PageProps {
  image: ImageName;
  title: string;
}

const Page = ({ image, title, children }: PropsWithChildren<PageProps>) => (
  <View style={styles.page}>
    <Illustration source={image} fit="cover" style={styles.image} />
    <View style={styles.texts}>
      <CustomText typography="LargeTitle1" weight="bold" color="BW-jet" textAlign="center">
        {title}
      </CustomText>
      <View>{children}</View>
    </View>
  </View>
);

const Line = ({ children }: PropsWithChildren) => (
  <CustomText typography="Headline1" color="BW-jet" textAlign="center">
    {children}
  </CustomText>
);

const Bold = ({ children }: PropsWithChildren) => <CustomText weight="bold">{children}</CustomText>;

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', backgroundColor: colors['BW-white'] },
  image: { width: '100%', height: Math.min(375, constants.height * 0.5) },
  texts: { flex: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 24 },
});
