import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';

import { withBottomSheet } from '#/devtools/storyWrappers';

import { Button } from '../Button/Button';
import { CustomText } from '../Text/Text';
import type { BottomSheetModalProps } from './bottomSheetProps';
import { CustomBottomSheet } from './CustomBottomSheet';

const header = (
  <CustomText typography="Headline2" weight="bold" color="BW-jet" textAlign="center">
    Adreslerim
  </CustomText>
);

const addresses = Array.from({ length: 20 }, (_, index) => (
  <CustomText key={index} color="BW-jet" typography="Subtitle1" style={{ padding: 16 }}>
    {`Bağdat Caddesi No: ${index + 1}, Kadıköy`}
  </CustomText>
));

const sheets: { name: string; sheet: BottomSheetModalProps }[] = [
  {
    name: 'Dialog',
    sheet: {
      snapPoints: [260],
      options: {
        topIcon: 'location',
        title: 'Konum izni ver',
        description: 'Sana en yakın restoranları gösterebilmemiz için konumuna ihtiyacımız var.',
        primaryButtonText: 'İzin Ver',
        onPressPrimaryButton: CustomBottomSheet.hide,
      },
    },
  },
  {
    name: 'List with header and footer',
    sheet: {
      snapPoints: ['60%', '90%'],
      scrollable: true,
      header,
      children: addresses,
      footer: (
        <View style={{ paddingHorizontal: 16 }}>
          <Button size="large" text="Yeni Adres Ekle" onPress={CustomBottomSheet.hide} />
        </View>
      ),
    },
  },
  {
    name: 'Document',
    sheet: {
      htmlContent: `<h2>Kullanıcı Sözleşmesi</h2>
        <p>Siparişin, restoran onayladıktan sonra hazırlanmaya başlar.</p>
        <script>document.body.textContent = 'Scripts run!';</script>`,
    },
  },
];

const meta = {
  title: 'Bottom Sheet',
  component: CustomBottomSheet,
  decorators: [withBottomSheet],
  render: () => (
    <>
      {sheets.map(({ name, sheet }) => (
        <Button
          key={name}
          variant="outlined"
          text={name}
          onPress={() => CustomBottomSheet.show(sheet)}
        />
      ))}
    </>
  ),
} satisfies Meta<typeof CustomBottomSheet>;

export default meta;

export const Default: StoryObj<typeof meta> = {};
