import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Caption } from '#/ui/Text/Text';

import { getColorRange } from '../rules/getColorRange';
import { formatRate } from '../rules/restaurantTexts';

/** A restaurant's rating, in a colour that says how good it is. */
export function Scoring({ rate }: { rate: number }) {
  const color = getColorRange(rate);
  return (
    <Row gap={2}>
      <Icon source="scoring" color={color} />
      <Caption color={color}>{formatRate(rate)}</Caption>
    </Row>
  );
}
