import { queryClient } from './queryClient';
import { writeEarly } from './writeEarly';

const KEY = ['LIST', 'all'];

/** The back end: its answers and its agreement come when the test says so. */
function slowBackend() {
  let isLiked = false;
  const steps: Record<string, () => void> = {};
  const at = (name: string) => new Promise<void>((resolve) => (steps[name] = resolve));
  return {
    read: (name: string) =>
      queryClient.fetchQuery({
        queryKey: KEY,
        queryFn: async () => {
          const answer = { isLiked };
          await at(name);
          return answer;
        },
      }),
    like: () =>
      writeEarly<{ isLiked: boolean }>({
        queryKey: ['LIST'],
        change: (answer) => (answer.isLiked ? answer : { ...answer, isLiked: true }),
        call: async () => {
          await at('call');
          isLiked = true;
        },
      }),
    let: async (name: string) => {
      steps[name]?.();
      await new Promise(process.nextTick);
    },
  };
}

const shown = () => queryClient.getQueryData(KEY);

it('holds against reads that were under way, also those that end after the call', async () => {
  queryClient.setQueryData(KEY, { isLiked: false });
  const backend = slowBackend();
  const first = backend.read('first read');
  const written = backend.like();
  expect(shown()).toEqual({ isLiked: true });

  await backend.let('first read');
  await first;
  expect(shown()).toEqual({ isLiked: true });

  const second = backend.read('second read');
  await backend.let('call');
  await backend.let('second read');
  await second;
  await written;
  expect(shown()).toEqual({ isLiked: true });
});

it('no longer holds once all reads have ended', async () => {
  queryClient.setQueryData(KEY, { isLiked: false });
  const backend = slowBackend();
  const written = backend.like();
  await backend.let('call');
  await written;
  await queryClient.fetchQuery({ queryKey: KEY, queryFn: async () => ({ isLiked: false }) });
  expect(shown()).toEqual({ isLiked: false });
});
