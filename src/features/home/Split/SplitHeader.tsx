import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAddress } from '#/features/address/useAddress';
import { useTranslate } from '#/i18n/translate';
import { useAuthContext } from '#/services/session/auth.context';
import { useGoBack } from '#/ui/Header/useGoBack';
import { useStatusBar } from '#/ui/Header/useStatusBar';
import { colors } from '#/ui/theme/colors';
import { aboveNeighbours } from '#/ui/Tooltip/styles';
import { Tooltip } from '#/ui/Tooltip/Tooltip';

import { HeaderTop } from '../HomeHeader/HeaderTop';

export function SplitHeader() {
  const { top } = useSafeAreaInsets();
  const translate = useTranslate();
  const { isLoggedIn = false } = useAuthContext();
  const { deliveryAddressData } = useAddress();
  useGoBack();
  useStatusBar(false);

  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <HeaderTop
        title="header.name"
        page="Split Screen"
        hint={(icon) =>
          isLoggedIn ? (
            icon
          ) : (
            <View style={aboveNeighbours}>
              <Tooltip
                visible
                description={translate('header.rightContainer.loginTooltip.description')}
                position={styles.loginHint}
                arrowPosition={styles.loginArrow}
              >
                {icon}
              </Tooltip>
            </View>
          )
        }
      >
        {deliveryAddressData?.isStoreAwayFromAddress && (
          <Tooltip
            visible={isLoggedIn}
            description={translate('address.tooltip.nearAddress')}
            position={styles.farHint}
            arrowPosition={styles.farArrow}
          />
        )}
      </HeaderTop>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    ...aboveNeighbours,
    paddingHorizontal: 16,
    backgroundColor: colors['brand-red'],
  },
  loginHint: { top: 40, right: -4 },
  loginArrow: { top: -4, right: 6 },
  farHint: { top: 50 },
  farArrow: { top: -4, left: 107 },
});
