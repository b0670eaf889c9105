import { feedbackTo } from './rating';

it.each([
  ['Delivery', [6, 7, 11, 12], [1, 2, 2, 3]],
  ['Split', [6, 7, 11, 12], [1, 2, 2, 3]],
  ['Pickup', [4, 5, 7, 8], [1, 2, 2, 3]],
] as const)('answers the stars of %s %j with the messages %j', (merchant, stars, messages) => {
  expect(stars.map((sum) => feedbackTo(sum, merchant).textKey)).toEqual(
    messages.map((number) => `orderReview.toastMessage${number}`),
  );
});
