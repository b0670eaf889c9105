/*
 * Heads the bottom sheet with a title, a description and, under two conditions, a card that leads
 * to the wallet's QR code. It reads the found restaurants from the same hook as the sheet's list,
 * so nothing has to be passed between the two.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { CampaignCard } from '#/ui/CampaignCard/CampaignCard';
import { Body, Heading } from '#/ui/Text/Text';

import { useFoundRestaurants } from './useRestaurantsHere';

/** The question, and a way to pay at the till where the restaurant takes it. */
export function AtRestaurantBottomSheetHeader() {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { isLoggedIn } = useAuthContext();
  const stores = useFoundRestaurants();

  // The sheet is hidden by its own call, as navigating is a separate step that says nothing to the
  // sheet.
  const openQrCode = () => {
    navigation.navigate('WalletQrCode');
    CustomBottomSheet.hide();
  };

  // The first title is for exactly one restaurant; any other number, none included, takes the
  // second. The payment card needs a logged-in user and at least one restaurant with
  // isQROrderAvailable, so in a mixed list a single one is enough.
  return (
    <View style={styles.header}>
      <Heading textAlign="center">
        {translate(stores.length === 1 ? 'split.atRestaurantTitle1' : 'split.atRestaurantTitle2')}
      </Heading>
      <Body textAlign="center">{translate('split.atRestaurantDescription')}</Body>
      {isLoggedIn && stores.some(({ isQROrderAvailable }) => isQROrderAvailable) && (
        <CampaignCard
          color="tertiary"
          backgroundColor="tertiary"
          icon="qr_pay"
          text={translate('split.qrInfo')}
          onPress={openQrCode}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ header: { gap: 8, paddingHorizontal: 16, paddingBottom: 8 } });
