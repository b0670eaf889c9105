import { act, screen } from '@testing-library/react';

import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';
import { press } from '#test/press';
import { renderWithApp } from '#test/render';

import { showBasketInfo } from './showBasketInfo';

beforeEach(() => {
  renderWithApp(
    <>
      <Toast />
      <Popup />
    </>,
  );
});

const show = (...[info]: Parameters<typeof showBasketInfo>) => act(() => showBasketInfo(info));

test('each refusal has its popup or its toast', () => {
  const shown = { popup: [] as number[], toast: [] as number[], texts: new Set<string>() };
  const popup = jest.spyOn(Popup, 'show').mockImplementation();
  const toast = jest.spyOn(Toast, 'show').mockImplementation();
  for (let infoCode = 0; infoCode < 30; infoCode++) {
    show({ basketResponseResult: { infoCode } });
    if (popup.mock.calls.length > 0) shown.popup.push(infoCode);
    if (toast.mock.calls.length > 0) shown.toast.push(infoCode);
    const { title, description } = popup.mock.lastCall?.[0] ?? {};
    [title, description, toast.mock.lastCall?.[0].text].forEach((text) =>
      shown.texts.add(text ?? ''),
    );
    popup.mockClear();
    toast.mockClear();
  }
  jest.restoreAllMocks();
  expect(shown.popup).toEqual([6, 7, 11, 13, 17, 23]);
  const general = [10, 12, 18, 19, 21, 22, 24, 25, 26, 27, 28, 29];
  expect(shown.toast).toEqual([1, 2, 3, 5, 8, 9, 14, 15, 16, ...general].sort((a, b) => a - b));
  expect([...shown.texts].filter((text) => text.startsWith('basket.'))).toEqual([]);
});

test('products that the other channel lacks are named in a question', async () => {
  const onPressClose = jest.fn();
  show({
    basketResponseResult: { infoCode: 2, infoData: ['Personel Burger', 'Su'] },
    switchCartSomeProductsNotFound: true,
    merchantName: 'Dorvel',
    showSecondaryButton: true,
    onPressClose,
  });
  expect(screen.getByText('Üzgünüz 😔')).toBeTruthy();
  expect(screen.getByText(/^"Personel Burger, Su" ürünleri Dorvel kanalında/)).toBeTruthy();
  await press('Vazgeç');
  expect(onPressClose).toHaveBeenCalled();
});
