import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Address } from '#/features/address/Address/Address';
import { useAddress } from '#/features/address/useAddress';
import { type TextKey, useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';

import { userProfileIconClickEvent } from '../contentEvents';

interface HeaderTopProps {
  left?: ReactNode;
  /** Heads the page on which a place is picked. */
  title: TextKey;
  isRefresh?: boolean;
  /** Of the page, in reports. */
  page: string;
  /** Stands around the icon that leads to the account. */
  hint?: (icon: ReactNode) => ReactNode;
}

/** For which place people order, with their favourites and their account beside it. */
export function HeaderTop({
  left,
  title,
  isRefresh,
  page,
  hint,
  children,
}: PropsWithChildren<HeaderTopProps>) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { addressTitle, addressHeader } = useAddress();

  const openAccount = () => {
    if (isLoggedIn) navigation.navigate('Profile', { fromScreen: merchant });
    else navigation.navigate('Signup', { isDefaultHeader: false });
    userProfileIconClickEvent(page, merchant);
  };

  const accountIcon = (
    <Icon
      source="user_circle"
      color="BW-white"
      accessibilityLabel={translate('account')}
      onPress={openAccount}
    />
  );

  return (
    <Row gap={8} style={styles.row}>
      <View style={styles.side}>{left}</View>
      <View style={styles.middle}>
        <Address
          addressTitle={addressTitle}
          addressHeader={addressHeader}
          title={translate(title)}
          fromScreen={merchant}
          isRefresh={isRefresh}
        />
        {children}
      </View>
      <View style={[styles.side, styles.icons]}>
        {isLoggedIn && (
          <Icon
            source="heart_outline"
            color="BW-white"
            accessibilityLabel={translate('favoritesRestaurants.title')}
            onPress={() => navigation.navigate('FavoriteRestaurants', { fromScreen: merchant })}
          />
        )}
        {hint ? hint(accountIcon) : accountIcon}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 6, zIndex: 1 },
  // Equal sides keep the address in the middle, and leave it what they don't need.
  side: { flex: 1, minWidth: 60 },
  middle: { flexShrink: 1 },
  icons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
});
