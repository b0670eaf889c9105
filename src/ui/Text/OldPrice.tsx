import { useTranslate } from '#/i18n/translate';

import { CustomText, type CustomTextProps } from './Text';

/** What something cost before its discount. Who listens can't see that it is struck through. */
export function OldPrice({ children, ...text }: CustomTextProps & { children: string }) {
  const translate = useTranslate();
  return (
    <CustomText
      typography="Caption1"
      color="BW-smoke"
      decoration="strikethrough"
      accessibilityLabel={translate('blindLook.oldPrice', { price: children })}
      {...text}
    >
      {children}
    </CustomText>
  );
}
