import type { TextKey } from '#/i18n/translate';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import type { IconName } from '#/ui/Icon/icons';
import type { ToastType } from '#/ui/Toast/toastLooks';

import type { RatingQuestion } from '../data/rating';

/** What a person has said to one question. */
export interface GivenAnswer {
  /** 1 to 5; 0 until the person has given any star. */
  point: number;
  complaints: string[];
}

export const noAnswer: GivenAnswer = { point: 0, complaints: [] };

/** Complaints stay when the stars change, also to five: they are asked for again with the next lower rating. */
export const toggleComplaint = (answer: GivenAnswer, complaint: string): GivenAnswer => ({
  ...answer,
  complaints: answer.complaints.includes(complaint)
    ? answer.complaints.filter((other) => other !== complaint)
    : [...answer.complaints, complaint],
});

export const withAnswer = (
  question: RatingQuestion,
  { point, complaints }: GivenAnswer = noAnswer,
): RatingQuestion => ({
  ...question,
  point,
  pointInfoV2SubDetail: complaints.map((name) => ({ name, isSelected: true })),
});

interface Feedback {
  textKey: TextKey;
  icon: IconName;
  type: ToastType;
}

const sorry: Feedback = { textKey: 'orderReview.toastMessage1', icon: 'sad_face', type: 'info' };
const thanks: Feedback = {
  textKey: 'orderReview.toastMessage2',
  icon: 'happy_face',
  type: 'success',
};
const joy: Feedback = { textKey: 'orderReview.toastMessage3', icon: 'happy_face', type: 'success' };

/** How the app takes a rating, by all its stars. Take-away orders have a question less. */
export function feedbackTo(stars: number, merchant: Merchant): Feedback {
  const [low, middle] = merchant === MerchantEnum.Pickup ? [4, 7] : [6, 11];
  if (stars <= low) return sorry;
  return stars <= middle ? thanks : joy;
}
