import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { Button } from '#/ui/Button/Button';
import { Row } from '#/ui/Row/Row';
import { OldPrice } from '#/ui/Text/OldPrice';
import { Caption, Title } from '#/ui/Text/Text';

interface PayableRowProps {
  /** In lira. Without it no amount shows. */
  total?: number;
  /** What is to be paid instead of the total. */
  discounted?: number;
  buttonText: string;
  disabled: boolean;
  onPress: () => void;
  isFinal?: boolean;
}

/** What the basket costs, and the button that leads on from there. */
export function PayableRow({ total, discounted, ...button }: PayableRowProps) {
  const translate = useTranslate();
  const isDiscounted = discounted !== undefined;
  return (
    <Row gap={12}>
      <View style={styles.amounts}>
        <Caption>{translate('basket.bottom.amount')}</Caption>
        {(isDiscounted || total !== undefined) && (
          <View style={styles.prices}>
            <Title color={isDiscounted ? 'green-5star' : 'BW-jet'}>
              {formatAndAddCurrency(discounted ?? total)}
            </Title>
            {isDiscounted && <OldPrice>{formatAndAddCurrency(total)}</OldPrice>}
          </View>
        )}
      </View>
      <Button
        size="large"
        text={button.buttonText}
        disabled={button.disabled}
        onPress={button.onPress}
        isFinal={button.isFinal}
        contentStyle={styles.text}
        style={styles.button}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  // The button's text needs one line on small phones, too. The amounts take two, if they must.
  amounts: { flexShrink: 1 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  button: { flexGrow: 1 },
  text: { marginHorizontal: 12 },
});
