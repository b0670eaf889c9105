import { fireEvent, render } from '@testing-library/react';
import type { WebViewProps } from 'react-native-webview';

import type * as Phone from './HtmlPage';
import { recorded } from './recorder';

let webView: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView: (properties: WebViewProps) => {
    webView = properties;
    return <p>document</p>;
  },
}));

// Tests get the browser's stand-in unless they name the phones' file.
const { HtmlDocument } = jest.requireActual<typeof Phone>('./HtmlPage.tsx');

it('opens only links that are pressed, and only those to read, call or write', () => {
  jest.useFakeTimers();
  jest.spyOn(window, 'open').mockReturnValue(null);
  const { getByText } = render(<HtmlDocument html="<p>Sözleşme</p>" />);
  const press = () => {
    const finger = { changedTouches: [{ identifier: 0 }] };
    fireEvent.touchStart(getByText('document'), finger);
    fireEvent.touchEnd(getByText('document'), finger);
  };
  /** Whether the document itself may go there. */
  const goTo = (url: string) =>
    webView.onShouldStartLoadWithRequest?.({ url } as Parameters<
      NonNullable<WebViewProps['onShouldStartLoadWithRequest']>
    >[0]);
  const opened = () => recorded('appLinks', 'open').map(({ values }) => values[0]);

  expect(webView).toMatchObject({ javaScriptEnabled: false, originWhitelist: ['*'] });
  expect(goTo('about:blank#madde-3')).toBe(true);
  expect(goTo('tel:112')).toBe(false);
  expect(opened()).toEqual([]);

  press();
  const links = ['https://a.example', 'tel:112', 'mailto:a@b.c', 'morvanta://basket/Delivery'];
  expect(links.map(goTo)).toEqual(links.map(() => false));
  expect(opened()).toEqual(links.slice(0, 3));

  jest.advanceTimersByTime(2000);
  goTo('https://b.example');
  expect(opened()).toHaveLength(3);
});
