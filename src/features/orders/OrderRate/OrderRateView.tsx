import { useTranslate } from '#/i18n/translate';
import { FormPage } from '#/ui/Form/FormPage';
import { Input } from '#/ui/Input/Input';
import { Row } from '#/ui/Row/Row';
import { Label } from '#/ui/Text/Text';

import type { OrderRating } from '../data/rating';
import { cardStyles } from '../OrderCards/cardStyles';
import { Rating } from '../Rating/Rating';
import { RatingHeading } from '../Rating/RatingHeading';

interface OrderRateViewProps {
  pointerInfo?: OrderRating;
  onBack: () => void;
}

export function OrderRateView({ pointerInfo, onBack }: OrderRateViewProps) {
  const t = useTranslate();
  return (
    <FormPage button={{ text: t('orderRate.closeButtonText'), onPress: onBack }}>
      <RatingHeading />
      {pointerInfo?.pointInfoV2Detail?.map(({ code, title = '', point }) => (
        <Row key={code} gap={8} style={cardStyles.apart}>
          <Label style={cardStyles.text}>{title}</Label>
          <Rating
            // The page may be open already when it gets another order's stars.
            key={point}
            label={title}
            defaultRating={point}
            disabled
          />
        </Row>
      ))}
      <Input
        multiline
        disabled
        label={t('orderRate.commentTitle')}
        value={pointerInfo?.comment ?? ''}
        maxLength={100}
      />
    </FormPage>
  );
}
