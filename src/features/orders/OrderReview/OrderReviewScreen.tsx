import { useEffect, useEffectEvent, useState } from 'react';

import { fullstoryInfoLog } from '#/analytics/fullstory';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { settle } from '#/services/http/answer';
import { useVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { askForOrder, type Order } from '../data/order';
import {
  type OrderRating,
  type RatingQuestion,
  useOrderDeliveryPointInfoMutation,
  useOrderDeliveryPointTemplateQuery,
  useOrderPickUpPointInfoMutation,
  useOrderPickUpPointTemplateQuery,
} from '../data/rating';
import {
  givePointBottomSheetClickEvent,
  givePointBottomSheetViewEvent,
  givePointToOrderEvent,
} from '../events';
import {
  feedbackTo,
  type GivenAnswer,
  noAnswer,
  toggleComplaint,
  withAnswer,
} from '../rules/rating';
import { OrderReviewView } from './OrderReviewView';

const PAGE = 'Order Review Page';

/** A link to another order reuses the page that is open, and each channel asks its own questions. */
export function OrderReviewScreen() {
  const { params } = useScreen<'OrderReview'>();
  const merchant = useGetMerchant();
  return <Review key={`${params.orderId} ${merchant}`} />;
}

function Review() {
  const t = useTranslate();
  const { navigation } = useScreen<'OrderReview'>();
  const merchant = useGetMerchant();
  const isPickup = merchant === MerchantEnum.Pickup;
  const template = useTemplate(isPickup);
  const save = useSave(isPickup);
  const [answers, setAnswers] = useState<Record<string, GivenAnswer>>({});
  const [comment, setComment] = useState('');

  useOnOpen(() => givePointBottomSheetViewEvent(PAGE));

  const questions = (template.data ?? []).map((question) =>
    withAnswer(question, answers[idOf(question)]),
  );
  const isComplete = questions.every(({ point }) => point);
  const stars = questions.reduce((sum, { point = 0 }) => sum + point, 0);
  const feedback = isComplete && stars > 0 ? feedbackTo(stars, merchant) : undefined;

  const change = (question: RatingQuestion, next: (now: GivenAnswer) => GivenAnswer) => {
    const id = idOf(question);
    setAnswers((now) => ({ ...now, [id]: next(now[id] ?? noAnswer) }));
  };

  const [send, isSending] = useOneAtATime(async () => {
    const order = await save({ comment, pointInfoV2Detail: questions });
    if (!order?.orderId) {
      Toast.show({ text: t('blackListErrorMsg') });
      return;
    }
    givePointBottomSheetClickEvent(PAGE);
    givePointToOrderEvent(merchant, order, true, feedback && t(feedback.textKey));
    Toast.show({ text: t('orderReview.successMessage') });
    if (navigation.isFocused()) navigation.goBack();
  });

  const askForStars = () =>
    Popup.ask({
      title: t('orderReview.popUpTitle'),
      description: isPickup ? t('orderReview.pickup.subTitle') : t('orderReview.delivery.subTitle'),
      primaryButtonText: t('orderReview.popUp.buttonText'),
    });

  if (!template.data) {
    return !template.isFetching && <FailedPage onRetry={template.refetch} />;
  }
  return (
    <OrderReviewView
      questions={questions}
      feedback={feedback}
      commentValue={comment}
      setCommentValue={setComment}
      handleRatingChange={(question, point) => change(question, (now) => ({ ...now, point }))}
      handleCheckBoxChange={(question, complaint) =>
        change(question, (now) => toggleComplaint(now, complaint))
      }
      isSending={isSending}
      handleButtonPress={isComplete ? send : askForStars}
    />
  );
}

const idOf = ({ code, title, question = '' }: RatingQuestion) => code ?? title ?? question;

/** The questions about take-away orders there, those about deliveries everywhere else. */
function useTemplate(isPickup: boolean) {
  const delivery = useOrderDeliveryPointTemplateQuery(!isPickup);
  const pickup = useOrderPickUpPointTemplateQuery(isPickup);
  const merchant = useGetMerchant();
  const query = isPickup ? pickup : delivery;
  useVeil(query.isFetching);

  const log = useEffectEvent(() => {
    fullstoryInfoLog(`Delivery Order Review Questions: ${JSON.stringify(delivery.data)}`);
    fullstoryInfoLog(`Pickup Order Review Questions: ${JSON.stringify(pickup.data)}`);
    if (query.data) {
      const unanswered = query.data.map((question) => withAnswer(question));
      fullstoryInfoLog(`${merchant} Questions: ${JSON.stringify(unanswered)}`);
    }
  });
  useEffect(() => log(), [delivery.data, pickup.data]);

  return query;
}

/** Sends a rating, and gives the rated order; nothing when it wasn't rated. */
function useSave(isPickup: boolean) {
  const { params } = useScreen<'OrderReview'>();
  const { orderId, salesChannelCode } = params;
  const delivery = useOrderDeliveryPointInfoMutation(orderId);
  const pickup = useOrderPickUpPointInfoMutation(orderId, salesChannelCode);
  const { mutateAsync } = isPickup ? pickup : delivery;

  const findRated = async () => {
    const own = isPickup ? MerchantEnum.Pickup : MerchantEnum.Delivery;
    const order = await askForOrder({ id: orderId, merchant: salesChannelCode ?? own });
    return order?.isPointedV2 ? order : undefined;
  };
  return (rating: OrderRating): Promise<Order | undefined> =>
    settle(async () => (await mutateAsync(rating)).data, findRated).catch(() => undefined);
}
