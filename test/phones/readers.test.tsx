/*
 * Draws Pages and Loading side by side and checks that showing the veil takes the page's text from
 * screen readers, and hiding it gives the text back.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Loading } from '#/ui/Loading/Loading';
import { Pages } from '#/ui/Screen/layers';

// The first test of a worker waits until its code is compiled.
jest.setTimeout(900_000);

it('hides the pages from screen readers as long as the veil lies over them', async () => {
  render(
    <>
      <Pages>
        <Text>Sepetim</Text>
      </Pages>
      <Loading />
    </>,
  );
  // Elements hidden from accessibility are left out, so null here doesn't mean unmounted.
  const isRead = () => screen.queryByText('Sepetim', { includeHiddenElements: false }) !== null;
  expect(isRead()).toBe(true);

  await act(async () => Loading.show());
  expect(isRead()).toBe(false);

  await act(async () => Loading.hide());
  expect(isRead()).toBe(true);
});
