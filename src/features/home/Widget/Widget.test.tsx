import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';

import { recorded } from '#/platform/recorder';
import { connectAsUser } from '#test/connect';
import { answerOf, renderWithApp } from '#test/render';

import { useRefreshTurn } from '../data/refreshTurn';
import { useGetWidget } from '../data/widgetPage';
import { Widget } from './Widget';
import type { WidgetProps } from './widgetProps';
import { widgets } from './widgets';

const asked: number[] = [];

/** Each question is answered at once. */
function Asking(props: WidgetProps) {
  useRefreshTurn(props, { refetch: async () => asked.push(props.widgetCode) });
  return <p>{props.widgetCode}</p>;
}

/** Such as the orders of a guest. */
function Silent(props: WidgetProps) {
  useRefreshTurn(props);
  return null;
}

/** A screen that may end its pull when no widget is left. */
function Page({ codes }: { codes: number[] }) {
  const [isPulled, setIsPulled] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  return (
    <>
      <button onClick={() => setIsPulled(true)}>pull</button>
      <button disabled={isRefreshing} onClick={() => setIsPulled(false)}>
        end
      </button>
      <Widget
        widgetData={{
          id: '1',
          pageName: 'login-split',
          widgets: codes.map((code) => ({ code, name: `w${code}` })),
        }}
        merchant="Split"
        isPullToRefreshing={isPulled}
        setPullToRefreshingForWidget={setIsRefreshing}
      />
    </>
  );
}

const pressText = (name: string) => fireEvent.click(screen.getByText(name));

beforeAll(() => void Object.assign(widgets, { 2: Asking, 4: Asking, 6: Silent }));
beforeEach(() => void (asked.length = 0));
afterEach(() => jest.restoreAllMocks());

it('has each widget ask again once for a pull, in the order of the page', () => {
  renderWithApp(<Page codes={[4, 99, 6, 2]} />);
  expect(screen.getAllByText(/^\d$/).map(({ textContent }) => textContent)).toEqual(['4', '2']);

  pressText('pull');
  expect(asked).toEqual([4, 2]);
  pressText('pull');
  expect(asked).toEqual([4, 2]);
  pressText('end');
  pressText('pull');
  expect(asked).toEqual([4, 2, 4, 2]);
});

it('waits for nobody on a page without widgets, or for one that has left', () => {
  const { rerender } = renderWithApp(<Page codes={[99]} />);
  pressText('pull');
  expect(screen.getByText('end')).toHaveProperty('disabled', false);

  widgets[7] = () => null;
  pressText('end');
  rerender(<Page codes={[7, 4]} />);
  pressText('pull');
  expect(screen.getByText('end')).toHaveProperty('disabled', true);
  rerender(<Page codes={[4]} />);
  expect(screen.getByText('end')).toHaveProperty('disabled', false);
  expect(asked).toEqual([4]);
});

it('does without a widget that fails, and tries it again when the page is pulled', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  widgets[7] = (props) => {
    if (isBroken) throw new Error('Unreadable');
    return <Asking {...props} />;
  };
  renderWithApp(<Page codes={[7, 4]} />);
  const shown = () => screen.getAllByText(/^\d$/).map(({ textContent }) => textContent);
  expect(shown()).toEqual(['4']);

  isBroken = false;
  pressText('pull');
  expect(asked).toEqual([4]);
  expect(screen.getByText('end')).toHaveProperty('disabled', false);
  await waitFor(() => expect(shown()).toEqual(['7', '4']));
});

it('tells the recording which widgets there are, also when there are none', () => {
  renderWithApp(<Widget merchant="Split" />).rerender(
    <Widget merchant="Split" widgetData={{ id: '1', pageName: 'login-split', widgets: [] }} />,
  );
  expect(recorded('sessionRecording', 'log').map(({ values }) => values)).toEqual([
    ['Log', 'Widget Names: [] - Merchant: Split'],
  ]);
});

it('asks which widgets a page has', async () => {
  const backend = connectAsUser();
  const page = await answerOf(() => useGetWidget({ pageName: 'login-split' }));
  expect(page.widgets?.[0]).toEqual({ code: 7, name: 'activeOrder' });
  expect(backend.sent[0]).toMatchObject({ method: 'POST', body: { PageName: 'login-split' } });
});
