import type { StorePaymentMethod } from '#/features/checkout/data/paymentMethod';
import { restaurantKeyFactory } from '#/features/discovery/data/restaurantKeyFactory';
import type { Store, StoreBrand } from '#/features/discovery/data/store';
import { RequestMethodEnum, RestaurantEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

type ListFields =
  | 'id'
  | 'name'
  | 'status'
  | 'isFavorite'
  | 'isPopular'
  | 'isNewRestaurant'
  | 'isQROrderAvailable'
  | 'averagePoint'
  | 'totalComment'
  | 'distanceInMeters'
  | 'latitude'
  | 'longitude'
  | 'serviceFeeAmount'
  | 'minimumBasketAmount'
  | 'commerceAreas';

/** One restaurant in one channel, with everything that its own screen shows. */
export interface StoreDetail extends Pick<Store, ListFields> {
  /** False while the restaurant is out of service altogether. */
  isActive?: boolean;
  campaignText?: string;
  brandInfo?: StoreBrand;
  brandBonusEarningInfo?: { bonusEarningValue?: number };
  companyInfo?: { image?: string; logo?: string };
  deliveryInfo?: {
    minimumBasketAmount?: number;
    /** In minutes. */
    averageDeliveryTime?: number;
    /** False when the restaurant does not serve the position that the detail was asked for. */
    isCoordinateInCoverage?: boolean;
  };
  contactInfo?: { address?: string };
  financialInfo?: { kepAddress?: string; companyIdentificationNumber?: string };
  paymentMethods?: StorePaymentMethod[];
  /** The first entry is today, the second the next opening. */
  workingHoursList?: WorkingHours[];
  /** The first entry names the channel of this detail. */
  orderOperationInfos?: { salesChannelId: string }[];
}

export interface WorkingHours {
  /** Hours, minutes and seconds: "09:00:00". */
  openingTime?: string;
  closingTime?: string;
  openingDate?: string;
}

/** A restaurant is named by its own id, or by its brand's: then the back end picks the one for the position. */
export interface RestaurantRequest {
  brandId?: string;
  storeId?: string;
  salesChannelId?: string;
  latitude?: number;
  longitude?: number;
}

/** Null: there is no such restaurant. */
export const useRestaurantDetailQuery = (request: RestaurantRequest) =>
  useFetchByQuery<StoreDetail | null>({
    queryKey: restaurantKeyFactory.getRestaurantDetail(
      request.storeId,
      request.salesChannelId,
      request.brandId,
    ),
    method: RequestMethodEnum.POST,
    path: RestaurantEndpointEnum.detail,
    params: request,
  });
