/*
 * Checks that the markers vanish from the text and that the right parts turn bold.
 */
import { render } from '@testing-library/react';

import { BoldText } from './BoldText';

// Four asterisks in a row enclose an empty bold part; a marker without a partner keeps bold on to
// the end.
it.each([
  ['Her zaman **taze** ürünler', 'Her zaman taze ürünler', ['taze']],
  ['**Hepsi**', 'Hepsi', ['Hepsi']],
  ['Hiç****biri', 'Hiçbiri', ['']],
  ['Buradan **sonrası', 'Buradan sonrası', ['sonrası']],
  [undefined, '', []],
])('switches bold on and off in %j', (text, whole, bold) => {
  const { container } = render(<BoldText text={text} weight="medium" />);
  expect(container.textContent).toBe(whole);
  expect([...container.querySelectorAll('span')].map((part) => part.textContent)).toEqual(bold);
});
