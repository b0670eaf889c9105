import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Title } from '#/ui/Text/Text';

export function RatingHeading() {
  const t = useTranslate();
  return (
    <Row gap={8}>
      <Icon source="star_filled" color="orange-3star" />
      <Title role="heading">{t('orderRate.rateTitle')}</Title>
    </Row>
  );
}
