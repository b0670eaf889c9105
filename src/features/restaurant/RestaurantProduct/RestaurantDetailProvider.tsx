import {
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type RefObject,
  type SetStateAction,
  useContext,
  useRef,
  useState,
  useSyncExternalStore,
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

type MaybeProduct = Product | undefined;

/**
 * Holds what the user selects of a product. It stands outside the page's state: whatever that changes, React looks for in
 * each of hundreds of options, with every tap.
 */
function newSelection(product: MaybeProduct) {
  const listeners = new Set<() => void>();
  return {
    read: () => product,
    change: (next: SetStateAction<MaybeProduct>) => {
      product = typeof next === 'function' ? next(product) : next;
      listeners.forEach((listener) => listener());
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** What the groups of options need. It stays the same while people choose, so only the touched group draws again. */
interface GroupSelection {
  selection: ReturnType<typeof newSelection>;
  setProduct: Dispatch<SetStateAction<MaybeProduct>>;
  handleDropdownPress: (groupId: string, itemId: string) => void;
  handleMultipleSelect: (groupId: string, itemId: string) => void;
  handleSubDropdownPress: (groupId: string, itemId: string, parentGroup: ChoiceGroup) => void;
  handleSubMultipleSelect: (groupId: string, itemId: string, parentGroup: ChoiceGroup) => void;
  /**
   * Reads the options for the basket, and changes nothing there, whatever its name says. Null when a group has too few
   * choices, nothing while the groups are unknown. An empty list is a valid answer.
   */
  createOrUpdate: () => ItemOption[] | null | undefined;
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

const GroupContext = createContext<GroupSelection | null>(null);

export function useGroupSelection(): GroupSelection {
  const value = useContext(GroupContext);
  if (!value) throw new Error('There is no product to choose for');
  return value;
}

/** The same with a copy of the product in which `isDefault` means "selected now". */
export function useProductSelected() {
  const group = useGroupSelection();
  const { subscribe, read } = group.selection;
  return { ...group, product: useSyncExternalStore(subscribe, read, read) };
}

interface Props {
  product: MaybeProduct;
  salesChannelId: string;
  basketItem?: BasketItemAnswer;
}

/** Lets all beneath it read and change what is selected of a product. A new answer for the product starts afresh. */
export function RestaurantDetailProvider({
  product: answer,
  salesChannelId,
  basketItem,
  children,
}: PropsWithChildren<Props>) {
  const startAfresh = () => ({ answer, selection: newSelection(productEdit(answer, basketItem)) });
  const [taken, setTaken] = useState(startAfresh);
  if (taken.answer !== answer) setTaken(startAfresh());
  const { selection } = taken;
  const [failed, setFailed] = useState<GroupSelection['failed']>();
  const parentRef = useRef<ScrollView>(null);
  const topRef = useRef<View>(null);

  const createOrUpdate = () => {
    setFailed(undefined);
    const product = selection.read();
    if (!product) return undefined;
    const failing = firstGroupBelowMinimum(product);
    if (failing < 0) return itemOptionsOf(product, basketItem?.cartItem?.itemOptions);
    setFailed({ groupKey: groupKeyAt(product, failing) });
    parentRef.current?.scrollTo({ y: GROUP_HEIGHT * failing, animated: true });
    return null;
  };

  const setProduct = selection.change;
  const value: GroupSelection = {
    selection,
    setProduct,
    handleDropdownPress: (groupId, itemId) =>
      setProduct((latest) => dropdownPressProduct(latest, groupId, itemId)),
    handleMultipleSelect: (groupId, itemId) =>
      setProduct((latest) => multipleSelectProduct(latest, groupId, itemId)),
    handleSubDropdownPress: (groupId, itemId, parentGroup) =>
      setProduct((latest) => dropdownPressSubProduct(latest, parentGroup, groupId, itemId)),
    handleSubMultipleSelect: (groupId, itemId, parentGroup) =>
      setProduct((latest) => multipleSelectSubProduct(latest, parentGroup, groupId, itemId)),
    createOrUpdate,
    parentRef,
    topRef,
    error: failed !== undefined,
    failed,
    currency: (answer && channelPriceOf(answer, salesChannelId)?.currency) ?? '₺',
    basketItem,
  };
  return <GroupContext value={value}>{children}</GroupContext>;
}
