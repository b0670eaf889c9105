import type { PropsWithChildren } from 'react';

import { useTranslate } from '#/i18n/translate';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Button } from '#/ui/Button/Button';
import { CustomText } from '#/ui/Text/Text';

interface ContractLinkProps extends PropsWithChildren {
  code: string;
  onOpen?: () => void;
  onActivate: () => void;
}

/** Opens a contract, from which the wallet can be opened too. */
export function ContractLink({ code, onOpen, onActivate, children }: ContractLinkProps) {
  const t = useTranslate();
  const { data: settings } = useGetAppSettings();
  const contract = settings?.contract?.contracts?.find(({ title }) => title === code);

  const open = () => {
    onOpen?.();
    CustomBottomSheet.show({
      htmlContent: contract?.description,
      footer: (
        <Button
          size="large"
          color="primary"
          text={t('profile.activate.wallet')}
          onPress={onActivate}
        />
      ),
    });
  };

  return (
    <CustomText color="brand-red" decoration="underline" accessibilityRole="link" onPress={open}>
      {children}
    </CustomText>
  );
}
