/** How an order of the order pages is served. The checkout's request names the same two by texts. */
export const OrderModeEnum = { IN_RESTAURANT: 0, PACKAGE: 1 } as const;
