import { climbs, filterFields, joinPath, optional, withQuery } from './apiPath';

it('leaves ordinary ids as they are and encodes what would lead elsewhere', () => {
  expect(joinPath('orders', 'Delivery', 12)).toBe('orders/Delivery/12');
  expect(joinPath('orders', 'a/../b?c#d')).toBe('orders/a%2F..%2Fb%3Fc%23d');
});

it('writes a query as the back end reads it', () => {
  const query = { a: optional(0), b: 0, c: [1, 'x&y'], d: null, e: '', f: '0,1' };
  expect(withQuery('p', query)).toBe('p?b=0&c=1%2Cx%26y&e=&f=0,1');
  expect(withQuery('p?x=1', { y: 2 })).toBe('p?x=1&y=2');
  expect(withQuery('p', filterFields({ commerceAreaId: 3, b: '', c: 0 }))).toBe(
    'p?CommerceAreas=3&c=0',
  );
});

it.each([
  ['orders/..', true],
  ['orders/%2E%2e/x', true],
  ['orders/./x', true],
  ['orders/..x/1.5?q=..', false],
])('knows whether %p climbs', (path, answer) => expect(climbs(path)).toBe(answer));
