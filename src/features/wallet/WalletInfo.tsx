import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Button } from '#/ui/Button/Button';
import { ButtonSizeEnum } from '#/ui/Button/buttonLooks';
import { Row } from '#/ui/Row/Row';
import { Skeleton } from '#/ui/Skeleton/Skeleton';
import { Caption, CustomText, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { WalletListEntry } from './data/walletRecords';
import { balanceText } from './data/walletList';

interface WalletInfoProps {
  title: string;
  walletInfo?: WalletListEntry;
  currency?: string;
  isShowAccountNo?: boolean;
  isPendingWalletsInfo: boolean;
  /** Nobody could say what is in it, which is not nothing. */
  isUnknown?: boolean;
  topUpText?: string;
  onTopUpPress?: () => void;
  intreaText?: string;
  onIntraPress?: () => void;
}

/** A wallet's balance, and what can be done with it. */
export function WalletInfo({
  title,
  walletInfo,
  currency,
  isShowAccountNo = true,
  isPendingWalletsInfo,
  isUnknown = false,
  topUpText,
  onTopUpPress,
  intreaText,
  onIntraPress,
}: WalletInfoProps) {
  const translate = useTranslate();
  return (
    <View style={styles.card}>
      <Row gap={12} style={styles.row}>
        <Label>{title}</Label>
        {isShowAccountNo && (
          <Caption selectable>
            {`${translate('wallet.home.components.wallet.no')}: ${walletInfo?.number ?? ''}`}
          </Caption>
        )}
      </Row>
      <View style={styles.balance}>
        <Skeleton isLoading={isPendingWalletsInfo} width={100} height={8}>
          <CustomText typography="Title1" weight="bold" color="BW-jet">
            {isUnknown ? '-' : balanceText(walletInfo, currency)}
          </CustomText>
        </Skeleton>
      </View>
      {(onTopUpPress || onIntraPress) && (
        <View style={styles.buttons}>
          {onTopUpPress && topUpText && (
            <Button {...look} icon="add" text={topUpText} onPress={onTopUpPress} />
          )}
          {onIntraPress && intreaText && (
            <Button {...look} icon="send_alt_filled" text={intreaText} onPress={onIntraPress} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: colors['BW-white'] },
  row: { justifyContent: 'space-between' },
  balance: { height: 28, justifyContent: 'center' },
  buttons: { flexDirection: 'row', gap: 12 },
  // As high as a large one, with room for its words.
  button: { flex: 1, minHeight: ButtonSizeEnum.large },
  buttonContent: { gap: 4, marginHorizontal: 4 },
});

const look = {
  size: 'small',
  color: 'tertiary',
  textColor: 'BW-jet',
  iconColor: 'brand-red',
  style: styles.button,
  contentStyle: styles.buttonContent,
} as const;
