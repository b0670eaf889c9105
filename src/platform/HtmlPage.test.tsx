import { render } from '@testing-library/react';

import { BankPage, HtmlDocument } from './HtmlPage';
import { readableHtml } from './readableHtml';

const frame = () => document.querySelector('iframe')!;

it('shows a document without letting its scripts run', () => {
  render(<HtmlDocument html="<p>Sözleşme</p>" />);
  expect(frame().getAttribute('sandbox')).toBe('');
  expect(frame().srcdoc).toContain('<p>Sözleşme</p>');
});

it("hears the texts of the bank's page and of nobody else", () => {
  const onMessage = jest.fn();
  const { unmount } = render(<BankPage html="" onMessage={onMessage} />);
  const bank = frame().contentWindow;
  const post = (source: Window | null, data: unknown) =>
    window.dispatchEvent(new MessageEvent('message', { source, data }));

  post(window, 'forged');
  post(bank, { not: 'a text' });
  post(bank, 'done');
  unmount();
  post(bank, 'late');
  expect(onMessage.mock.calls).toEqual([['done']]);
});

it("puts its reading settings before the document's own", () => {
  const page = readableHtml('<html><HEAD lang="tr"><style>body{}</style></HEAD></html>');
  expect(page).toMatch(/^<html><HEAD lang="tr"><meta name="viewport".*<style>body\{\}/s);
});
