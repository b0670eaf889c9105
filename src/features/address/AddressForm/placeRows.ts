import type { UseQueryResult } from '@tanstack/react-query';

import type { PickerItem } from '#/ui/WheelPicker/WheelPicker';

/** What a picker needs of a list of places. */
export interface PlaceRows {
  data: PickerItem<number>[];
  load?: () => Promise<PickerItem<number>[]>;
}

/** Without one of these lists nobody gets on: a picker gets the one that hasn't come. */
export function placeRows<Place>(
  { data, refetch, isPending, isFetching }: UseQueryResult<Place[]>,
  rowOf: (place: Place) => PickerItem<number>,
): PlaceRows {
  const load = async () => {
    const answer = await refetch({ cancelRefetch: false, throwOnError: true });
    return answer.data?.map(rowOf) ?? [];
  };
  // The place around it has yet to be chosen.
  const isTooEarly = isPending && !isFetching;
  return { data: data?.map(rowOf) ?? [], load: isTooEarly ? undefined : load };
}
