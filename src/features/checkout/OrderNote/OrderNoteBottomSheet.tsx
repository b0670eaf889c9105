import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Button } from '#/ui/Button/Button';
import { behindVeil } from '#/ui/Loading/veil';
import { RadioMark } from '#/ui/RadioBox/RadioMark';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Toast } from '#/ui/Toast/Toast';
import { Touchable } from '#/ui/Touchable/Touchable';

import { savedNotesBottomSheetClickEvent, savedNotesBottomSheetViewEvent } from '../checkoutEvents';
import {
  type SavedOrderNote,
  useDeleteOrderNoteMutation,
  useGetOrderNoteQuery,
} from '../data/orderNote';
import { changeOrderNote, usePaymentConfig } from '../data/paymentChoice';

/** The notes that the user has kept, to take one or to delete it. */
export const showSavedNotes = () =>
  CustomBottomSheet.show({
    scrollable: true,
    snapPoints: [410, '85%'],
    footer: <OrderNoteBottomSheetFooter />,
    children: <OrderNoteBottomSheet />,
  });

function OrderNoteBottomSheet() {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { data: notes = [] } = useGetOrderNoteQuery();
  const { id: chosenId } = usePaymentConfig().orderNote;

  useOnOpen(() => savedNotesBottomSheetViewEvent(merchant, notes.length));

  const choose = ({ id, note }: SavedOrderNote) => {
    savedNotesBottomSheetClickEvent('Seç', note, notes.length, merchant);
    // It is kept already.
    changeOrderNote({ id, note, isCheckbox: false });
  };
  return (
    <View style={styles.sheet} accessibilityRole="radiogroup">
      <Heading>{translate('checkout.order.savedNote')}</Heading>
      {notes.map((one) => (
        <Touchable
          key={one.id}
          accessibilityRole="radio"
          aria-checked={one.id === chosenId}
          onPress={() => choose(one)}
          style={styles.note}
        >
          <Body color="BW-jet" style={styles.text}>
            {one.note}
          </Body>
          <RadioMark checked={one.id === chosenId} />
        </Touchable>
      ))}
    </View>
  );
}

function OrderNoteBottomSheetFooter() {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { data: notes = [] } = useGetOrderNoteQuery();
  const { id: chosenId } = usePaymentConfig().orderNote;
  // Once it is deleted, its text stays in the order.
  const chosen = notes.find(({ id }) => id === chosenId);

  const close = (text: string) => {
    CustomBottomSheet.hide();
    Toast.show({ text, icon: 'check_circle' });
  };
  const { mutateAsync: deleteNote } = useDeleteOrderNoteMutation({
    onSuccess: () => close(translate('checkout.order.SuccessDeleteNote')),
    onError: () => Toast.show({ text: translate('checkout.error.unkown') }),
  });
  const remove = ({ id, note }: SavedOrderNote) => {
    savedNotesBottomSheetClickEvent('Sil', note, notes.length, merchant);
    behindVeil(() => deleteNote({ id })).catch(() => undefined);
  };
  return (
    <>
      <Button
        size="large"
        text={translate('common.select')}
        disabled={!chosen}
        onPress={() => close(translate('checkout.order.SuccessChooseNote'))}
      />
      <Button
        size="large"
        variant="outlined"
        text={translate('common.delete')}
        disabled={!chosen}
        onPress={() => chosen && remove(chosen)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 8, padding: 16 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    ...frame,
    borderColor: colors['BW-disable'],
  },
  text: { flex: 1 },
});
