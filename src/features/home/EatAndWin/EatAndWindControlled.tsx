import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { fullstoryInfoLog } from '#/analytics/fullstory';
import { useProfileQuery } from '#/features/auth/data/profile';
import { useGetEatAndEarn } from '#/features/campaigns/data/gamification';
import { gEarnAsYouEatClickEvent } from '#/features/campaigns/events';
import { useTranslate } from '#/i18n/translate';
import { appSettings } from '#/services/appSettings/useGetAppSettings';
import { useAnswer } from '#/services/http/answerQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { Card } from '#/ui/Card/Card';
import { CarouselHeader } from '#/ui/Carousel/CarouselHeader';
import { Body, CustomText } from '#/ui/Text/Text';

import { eatAndWinContent, ladderSteps, parseMultiFontTextFormat } from '../rules/ladder';
import type { WidgetProps } from '../Widget/widgetProps';
import { EatAndWin } from './EatAndWin';
import { useLadder } from './useLadder';

/** The rewards that grow with every order. */
export function EatAndWindControlled({ merchant, ...turn }: WidgetProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { isLoggedIn = false } = useAuthContext();
  const { data: profile } = useProfileQuery(isLoggedIn);
  const settings = useAnswer(appSettings);
  const { data: campaign } = useGetEatAndEarn();
  const isWallet = isLoggedIn && profile?.isWallet === true;
  const { rewards, progress } = useLadder(merchant, isWallet, turn);

  const content = eatAndWinContent(merchant, settings);
  const isAvailable = content?.isAvailable;
  useEffect(() => {
    const state = JSON.stringify({ merchant, isWallet, isAvailable });
    fullstoryInfoLog(`Yedikçe Kazan Content: ${state}`);
  }, [merchant, isWallet, isAvailable]);

  const steps = ladderSteps(rewards, content?.isAmount ?? false);
  if (!content?.isAvailable || steps.length === 0) return null;

  const title = translate('eatAndWin.title');
  const open = () => {
    gEarnAsYouEatClickEvent(progress, steps.length, merchant, 'Home Page');
    if (!campaign?.campaignId) return;
    const { campaignId } = campaign;
    navigation.navigate('CampaignDetailCheckout', { campaignId, fromPage: merchant, title });
  };

  return (
    <Card>
      <CarouselHeader title={title} allText={translate('eatAndWin.explore')} onAllPress={open} />
      <View style={styles.ladder}>
        <EatAndWin
          data={steps}
          progress={progress}
          renderDescription={
            <Body>
              {parseMultiFontTextFormat(content.description).map(({ weight, text }, index) => (
                <CustomText key={index} weight={weight}>
                  {text}
                </CustomText>
              ))}
            </Body>
          }
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ ladder: { paddingHorizontal: 16 } });
