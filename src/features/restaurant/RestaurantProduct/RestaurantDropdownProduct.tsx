import { useEffect, useEffectEvent } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { useScreen } from '#/ui/Screen/useScreen';

import type { ChoiceGroup } from '../data/product';
import { useGetProductQuery } from '../data/productQuery';
import { selectedItemOf, subProduct, withNestedProduct } from '../rules/choices';
import { ChoiceDropdown } from './ChoiceDropdown';
import { useGroupSelection } from './RestaurantDetailProvider';
import { RestaurantDropdownProductItem } from './RestaurantDropdownProductItem';

interface RestaurantDropdownProductProps {
  group: ChoiceGroup;
  storeId?: string;
  salesChannelId: string;
}

/** One item to pick. An item may stand for a product of its own, whose groups follow. */
export function RestaurantDropdownProduct({
  group,
  storeId,
  salesChannelId,
}: RestaurantDropdownProductProps) {
  const { brandId } = useScreen<'RestaurantProduct'>().params;
  const { location } = useAddress();
  const { setProduct, basketItem } = useGroupSelection();

  const selected = selectedItemOf(group);
  const isProduct = selected?.type?.value === 0 && selected.isHaveChoiceGroup === true;
  const nestedId = selected?.productOrOptionProductId ?? '';
  const { data: nested } = useGetProductQuery(
    { productId: nestedId, storeId, salesChannelId, brandId, ...location },
    isProduct,
  );

  const isLacking = isProduct && nested !== undefined && selected.productOption === undefined;
  const attach = useEffectEvent(() => {
    if (!nested) return;
    setProduct((latest) => withNestedProduct(latest, group.id, nestedId, nested, basketItem));
  });
  useEffect(() => {
    if (isLacking) attach();
  }, [isLacking, nestedId]);

  return (
    <>
      <ChoiceDropdown group={group} salesChannelId={salesChannelId} />
      {subProduct(group)?.map((one) => (
        <RestaurantDropdownProductItem
          key={`${nestedId} ${one.id}`}
          group={one}
          parentGroup={group}
          salesChannelId={salesChannelId}
        />
      ))}
    </>
  );
}
