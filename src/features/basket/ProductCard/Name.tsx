import { useTranslate } from '#/i18n/translate';
import { Label } from '#/ui/Text/Text';

/** More than one of a product are counted behind its name: "Ayran (3 Adet)". */
export function Name({ name, quantity = 1 }: { name?: string; quantity?: number }) {
  const translate = useTranslate();
  return (
    <Label numberOfLines={3}>
      {quantity > 1 ? `${name} (${quantity} ${translate('orderDetail.pieces')})` : name}
    </Label>
  );
}
