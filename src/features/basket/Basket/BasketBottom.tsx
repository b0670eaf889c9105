import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { BoldText } from '#/ui/BoldText/BoldText';
import { CartProgressBar } from '#/ui/CartProgressBar/CartProgressBar';
import { Icon } from '#/ui/Icon/Icon';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { CartCampaign } from '../data/cart';
import { PayableRow } from '../PayableRow/PayableRow';
import type { BasketAmounts } from '../rules/basketAmounts';
import { basketBottomStyles as styles } from './styles';

interface Props {
  amounts: BasketAmounts;
  campaign?: CartCampaign;
  onContinue: () => void;
}

/** What the basket costs, what is missing to the restaurant's minimum, and the way on to the checkout. */
export function BasketBottom({ amounts, campaign, onContinue }: Props) {
  const translate = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const { total, discounted, minimum, canContinue } = amounts;
  return (
    <View style={[styles.bar, { paddingBottom: 12 + bottom }]}>
      {minimum && (
        <View style={styles.minimum}>
          <CartProgressBar
            progress={minimum.reached}
            progressMax={minimum.amount}
            text={translate('basket.progressBar.text', {
              price: formatAndAddCurrency(minimum.amount - minimum.reached),
            })}
          />
        </View>
      )}
      {campaign?.isApplied && <CampaignNote campaign={campaign} />}
      <PayableRow
        total={total || undefined}
        discounted={discounted}
        buttonText={translate('basket.bottom.continue')}
        disabled={!canContinue}
        onPress={onContinue}
      />
    </View>
  );
}

function CampaignNote({ campaign }: { campaign: CartCampaign }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { campaignName = '', rate = 0, amount = 0 } = campaign;
  return (
    <View style={styles.note}>
      <Icon source="verified_check" color={themeColor} />
      <BoldText
        typography="Caption1"
        color="BW-jet"
        text={translate('basket.campaignNote', { name: campaignName, rate, amount })}
      />
    </View>
  );
}
