import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentType } from 'react';

import { onTop } from '#test/press';
import { renderWithApp } from '#test/render';

import { Loading } from '../Loading/Loading';
import { CustomText } from '../Text/Text';
import { Toast } from '../Toast/Toast';
import { QueryList } from './QueryList';
import { QueryView } from './QueryView';

const Stack = createNativeStackNavigator();

const empty = { title: 'Sonuç Bulunamadı!' };

/** Answers in turn; nothing stands for a call that fails. */
let answers: (string[] | undefined)[];

async function ask() {
  const answer = answers.shift();
  if (!answer) throw new Error('No answer');
  return answer;
}

function Page() {
  const query = useQuery({ queryKey: ['dishes'], queryFn: ask, retry: false });
  return (
    <QueryView query={query} empty={empty}>
      {(dishes) => <CustomText>{dishes.join(', ')}</CustomText>}
    </QueryView>
  );
}

function List() {
  const query = useInfiniteQuery({
    queryKey: ['dishes'],
    queryFn: ask,
    initialPageParam: 1,
    getNextPageParam: (_last, pages) => pages.length + 1,
    select: ({ pages }) => ({ pages: pages.flat() }),
    retry: false,
  });
  return (
    <QueryList
      query={query}
      empty={empty}
      ListHeaderComponent={<button onClick={() => void query.fetchNextPage()}>more</button>}
      renderItem={({ item }) => <CustomText>{item}</CustomText>}
    />
  );
}

function open(component: ComponentType) {
  renderWithApp(
    <>
      <Loading />
      <Toast position="top" />
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Dishes" component={component} />
        </Stack.Navigator>
      </NavigationContainer>
    </>,
  );
}

const cases = [
  ['page', Page],
  ['list', List],
] as const;

it.each(cases)('loads a %s behind the veil, and again after a failure', async (_, component) => {
  answers = [undefined, ['Pizza']];
  open(component);
  expect(screen.getByTestId('loading')).toBeTruthy();

  fireEvent.click(await onTop('Tekrar Dene'));
  expect(screen.getByTestId('loading')).toBeTruthy();
  expect(await screen.findByText('Pizza')).toBeTruthy();
  expect(screen.queryByTestId('loading')).toBeNull();
});

it.each(cases)('says that a %s is empty', async (_, component) => {
  answers = [[]];
  open(component);
  expect(await screen.findByText('Sonuç Bulunamadı!')).toBeTruthy();
});

it('says that there is more where the next page of a list has failed', async () => {
  answers = [['Pizza'], undefined];
  open(List);
  await screen.findByText('Pizza');
  await userEvent.click(screen.getByText('more'));
  expect(await screen.findByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
  expect(screen.getByText('Pizza')).toBeTruthy();
});
