import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { CheckBox } from '#/ui/CheckBox/CheckBox';
import { Input } from '#/ui/Input/Input';
import { Row } from '#/ui/Row/Row';
import { Body, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';

import { Section } from '../Checkout/Section';
import { mySavedNotesClickEvent } from '../checkoutEvents';
import { useGetOrderNoteQuery } from '../data/orderNote';
import { changeOrderNote, usePaymentConfig } from '../data/paymentChoice';
import { showSavedNotes } from './OrderNoteBottomSheet';

const MAX_LENGTH = 250;

/** What the restaurant and the courier are to know. It stays with the other choices until the order is placed. */
export function OrderNote() {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const merchant = useGetMerchant();
  const { note, isCheckbox } = usePaymentConfig().orderNote;
  const { data: notes } = useGetOrderNoteQuery();

  const savedNotes = Boolean(notes?.length) && (
    <Label
      color={themeColor}
      accessibilityRole="button"
      onPress={() => {
        mySavedNotesClickEvent(merchant);
        showSavedNotes();
      }}
    >
      {translate('checkout.order.savedNote')}
    </Label>
  );
  return (
    <Section title={translate('checkout.order.note')} action={savedNotes}>
      <Input
        label={translate('checkout.order.note')}
        multiline
        maxLength={MAX_LENGTH}
        showMaxLength={false}
        value={note}
        onChangeText={(text) => changeOrderNote({ note: text })}
      />
      {note !== '' && (
        <CheckBox
          title={translate('checkout.order.saveToMyNotes')}
          weight="regular"
          checked={isCheckbox}
          onChange={(isWanted) => changeOrderNote({ isCheckbox: isWanted })}
        />
      )}
      {merchant === MerchantEnum.Delivery && <DeliveryWishes />}
    </Section>
  );
}

const WISHES = [
  { field: 'isContactlessDelivery', title: 'checkout.contactless.delivery' },
  { field: 'isRingTheBell', title: 'checkout.ringing.bell' },
  { field: 'isService', title: 'checkout.not.want.service' },
] as const satisfies { field: string; title: TextKey }[];

function DeliveryWishes() {
  const translate = useTranslate();
  const { orderNote } = usePaymentConfig();
  return (
    <>
      <View style={styles.divider} />
      {WISHES.map(({ field, title }) => (
        <Row key={field} gap={16}>
          <View style={styles.texts}>
            <Label>{translate(title)}</Label>
            <Body>{translate(`${title}.description`)}</Body>
          </View>
          <ToggleSwitch
            accessibilityLabel={translate(title)}
            checked={orderNote[field]}
            onToggle={(isWanted) => changeOrderNote({ [field]: isWanted })}
          />
        </Row>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: colors['BW-lilia'] },
  texts: { flex: 1, gap: 2 },
});
