/** A product that the back end proposes for the basket. */
export interface RecommendedProduct {
  productId: string;
  name: string;
  price: number;
  /** Shown beside the price when there is one. */
  discountedAmount?: number | null;
  imageUri?: string;
  currency?: string;
}
