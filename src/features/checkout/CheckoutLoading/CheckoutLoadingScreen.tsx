import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Illustration } from '#/ui/Icon/Illustration';
import { Label } from '#/ui/Text/Text';

/** Stands between the bank's page and the order's outcome. Whoever opens it takes it away again. */
export function CheckoutLoadingScreen() {
  const t = useTranslate();
  return (
    <View style={styles.page}>
      <Illustration source="checkout_loading" style={styles.image} />
      <Label textAlign="center">{t('checkout.loading.description')}</Label>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 16,
  },
  image: { width: 72, height: 72 },
});
