import {
  type Context,
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type RefObject,
  type SetStateAction,
  useContext,
  useRef,
  useState,
} from 'react';
import type { ScrollView, View } from 'react-native';

import type { BasketItemAnswer } from '#/features/basket/data/basketLine';
import type { ChoiceGroup, ItemOption, Product } from '#/features/restaurant/data/product';
import { channelPriceOf } from '#/features/restaurant/rules/choicePrices';
import {
  dropdownPressProduct,
  dropdownPressSubProduct,
  multipleSelectProduct,
  multipleSelectSubProduct,
  productEdit,
} from '#/features/restaurant/rules/choices';
import {
  firstGroupBelowMinimum,
  groupKeyAt,
  itemOptionsOf,
} from '#/features/restaurant/rules/itemOptions';

/** How far the list scrolls for each group that stands above the one with too few choices. */
const GROUP_HEIGHT = 82;

/** What the groups of options need. It stays the same while people choose, so only the touched group draws again. */
export interface GroupSelection {
  setProduct: Dispatch<SetStateAction<Product | undefined>>;
  handleDropdownPress: (groupId: string, itemId: string) => void;
  handleMultipleSelect: (groupId: string, itemId: string) => void;
  handleSubDropdownPress: (groupId: string, itemId: string, parentGroup: ChoiceGroup) => void;
  handleSubMultipleSelect: (groupId: string, itemId: string, parentGroup: ChoiceGroup) => void;
  /** The list of groups, which scrolls to the one with too few choices. */
  parentRef: RefObject<ScrollView | null>;
  /** Where that list begins. */
  topRef: RefObject<View | null>;
  /** The last attempt found a group with too few choices. */
  error: boolean;
  /** That group, and anew for each attempt. */
  failed: { groupKey?: string } | undefined;
  currency: string;
  /** The basket line that is being changed. */
  basketItem: BasketItemAnswer | undefined;
}

export interface ProductSelection extends GroupSelection {
  /** A copy of the product in which `isDefault` means "selected now". */
  product: Product | undefined;
  /**
   * The options for the basket: null when a group has too few choices, nothing while the groups are unknown.
   * An empty list is a valid answer.
   */
  createOrUpdate: () => ItemOption[] | null | undefined;
}

const SelectionContext = createContext<ProductSelection | null>(null);
const GroupContext = createContext<GroupSelection | null>(null);

export const useProductSelected = () => useInside(SelectionContext);
export const useGroupSelection = () => useInside(GroupContext);

function useInside<T>(context: Context<T | null>): T {
  const value = useContext(context);
  if (!value) throw new Error('There is no product to choose for');
  return value;
}

interface Props {
  product: Product | undefined;
  salesChannelId: string;
  basketItem?: BasketItemAnswer;
}

/** Holds what the user selects of a product. A new answer for the product starts afresh. */
export function RestaurantDetailProvider({
  product: answer,
  salesChannelId,
  basketItem,
  children,
}: PropsWithChildren<Props>) {
  const [product, setProduct] = useState(() => productEdit(answer, basketItem));
  const [takenAnswer, setTakenAnswer] = useState(answer);
  const [failed, setFailed] = useState<ProductSelection['failed']>();
  const parentRef = useRef<ScrollView>(null);
  const topRef = useRef<View>(null);

  if (takenAnswer !== answer) {
    setTakenAnswer(answer);
    setProduct(productEdit(answer, basketItem));
  }

  const createOrUpdate = () => {
    setFailed(undefined);
    if (!product) return undefined;
    const failing = firstGroupBelowMinimum(product);
    if (failing < 0) return itemOptionsOf(product, basketItem?.cartItem?.itemOptions);
    setFailed({ groupKey: groupKeyAt(product, failing) });
    parentRef.current?.scrollTo({ y: GROUP_HEIGHT * failing, animated: true });
    return null;
  };

  const forGroups: GroupSelection = {
    setProduct,
    handleDropdownPress: (groupId, itemId) =>
      setProduct((latest) => dropdownPressProduct(latest, groupId, itemId)),
    handleMultipleSelect: (groupId, itemId) =>
      setProduct((latest) => multipleSelectProduct(latest, groupId, itemId)),
    handleSubDropdownPress: (groupId, itemId, parentGroup) =>
      setProduct((latest) => dropdownPressSubProduct(latest, parentGroup, groupId, itemId)),
    handleSubMultipleSelect: (groupId, itemId, parentGroup) =>
      setProduct((latest) => multipleSelectSubProduct(latest, parentGroup, groupId, itemId)),
    parentRef,
    topRef,
    error: failed !== undefined,
    failed,
    currency: (answer && channelPriceOf(answer, salesChannelId)?.currency) ?? '₺',
    basketItem,
  };
  return (
    <SelectionContext value={{ ...forGroups, product, createOrUpdate }}>
      <GroupContext value={forGroups}>{children}</GroupContext>
    </SelectionContext>
  );
}
