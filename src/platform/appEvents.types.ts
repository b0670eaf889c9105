/** Events that the service knows. */
export type StandardAppEvent = 'ViewedContent' | 'AddedToCart';

/** Their parameters. */
export type StandardAppEventParameter = 'ContentID' | 'Currency' | 'ContentType' | 'Content';

export type AppEventParameters<Name extends string = string> = Partial<
  Record<Name, string | number>
>;
