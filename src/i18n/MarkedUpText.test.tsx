import { render } from '@testing-library/react';

import { MarkedUpText } from './MarkedUpText';

test('draws the marked parts through the given element', () => {
  const { container } = render(
    <MarkedUpText
      textKey="wallet.topUp.advantageNormal"
      values={{ between: '150 - 250 TL', what: '25 Vesko Para' }}
      components={{ bold: <b /> }}
    />,
  );

  expect(container.innerHTML).toBe('150 - 250 TL arasına <b>25 Vesko Para</b>');
});
