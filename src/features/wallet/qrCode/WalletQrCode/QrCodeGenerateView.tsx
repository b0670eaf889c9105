import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { Countdown } from '#/ui/Countdown/Countdown';
import { Icon } from '#/ui/Icon/Icon';
import { Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import { groupInfoList, groupInfoUnWalletList } from './infoLists';
import { CodeAndUse, QrImage } from './QrCodeParts';
import { RandomCode } from './RandomCode';
import type { ShownQrCode } from './useQrCode';
import { Wallet } from './Wallet';

interface QrCodeGenerateViewProps extends ShownQrCode {
  isWallet: boolean;
  isQrCodeCampaigns?: boolean;
}

/** The code for the till, with what it is good for. */
export function QrCodeGenerateView({
  code,
  count,
  isTimeOver,
  canRegenerate,
  regenerate,
  endTime,
  isWallet,
  isQrCodeCampaigns = false,
}: QrCodeGenerateViewProps) {
  const t = useTranslate();
  const accent = isQrCodeCampaigns ? 'brand-blue' : 'brand-red';

  return (
    <>
      <CodeAndUse
        description={t(
          isWallet
            ? 'wallet.qrcode.generate.info.description'
            : 'wallet.qrcode.generate.info.unwallet.description',
        )}
        steps={isWallet ? groupInfoList : groupInfoUnWalletList}
      >
        {!code && canRegenerate && (
          <Heading textAlign="center">{t('initial.error.header')}</Heading>
        )}
        {!!code?.qrData && (
          <View>
            <View style={isTimeOver && styles.dimmed}>
              <QrImage value={code.qrData} />
            </View>
            {isTimeOver && (
              <View style={styles.over}>
                <Touchable
                  onPress={() => void regenerate()}
                  accessibilityRole="button"
                  accessibilityLabel={t('wallet.qrcode.restart')}
                  style={[styles.restart, { borderColor: colors[accent] }]}
                >
                  <Icon source="restart_red" color={accent} />
                </Touchable>
              </View>
            )}
          </View>
        )}
        {!!code?.code && <RandomCode code={`#${code.code}`} />}
        {!!code?.ttlAsSecond && (
          <Countdown
            time={count.seconds}
            restart={count.answeredAt}
            onFinish={endTime}
            typography="Subtitle1"
            weight="medium"
            color={accent}
          />
        )}
        {isWallet && <Wallet />}
      </CodeAndUse>
      <MainButton
        color={isQrCodeCampaigns ? 'secondary' : 'primary'}
        text={t('wallet.qrcode.restart')}
        disabled={!canRegenerate}
        onPress={() => void regenerate()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  restart: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 28,
    backgroundColor: colors['BW-white'],
  },
});
