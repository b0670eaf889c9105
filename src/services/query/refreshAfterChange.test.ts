import { QueryObserver } from '@tanstack/react-query';

import { queryClient } from './queryClient';
import { refreshAfterChange } from './refreshAfterChange';

/** A list whose answers say what stood in the back end when they were asked for, and come when the test says so. */
function slowList() {
  let cards = 'one card';
  const answers: (() => void)[] = [];
  const list = {
    queryKey: ['CARDS', 'saved'],
    queryFn: () => {
      const answer = cards;
      return new Promise<string>((resolve) => answers.push(() => resolve(answer)));
    },
  };
  return {
    list,
    addCard: () => {
      cards = 'two cards';
      return refreshAfterChange({ queryKey: ['CARDS'] });
    },
    answerAll: async () => {
      answers.forEach((answer) => answer());
      await new Promise(process.nextTick);
    },
    asked: () => answers.length,
  };
}

it.each([
  ['a first look', undefined],
  ['a later look', 'one card'],
])('counts no answer from before a change: %s of a page', async (_, known) => {
  const { list, addCard, answerAll, asked } = slowList();
  if (known) queryClient.setQueryData(list.queryKey, known);
  const leave = new QueryObserver(queryClient, list).subscribe(() => undefined);
  const changed = addCard();
  await answerAll();
  await changed;
  expect(queryClient.getQueryData(list.queryKey)).toBe('two cards');
  expect(asked()).toBe(2);
  leave();
});

it('gives the next answer to whoever waits for one without a page', async () => {
  const { list, addCard, answerAll } = slowList();
  const answer = queryClient.fetchQuery(list);
  void addCard();
  await answerAll();
  await expect(answer).resolves.toBe('two cards');
});
