import { restingHeights } from './restingHeights';

it.each([
  ['as wanted, where all fits', ['40%'], 150, 800, [320]],
  ['higher, where it does not', ['40%'], 400, 800, [544]],
  ['at most as high as the screen', [422], 900, 500, [465]],
  ['first rows alone, where people can pull it up', ['50%', '90%'], 900, 480, [304, 432]],
])('rests %s', (_, wanted, body, window, heights) => {
  expect(restingHeights(wanted, { header: 40, body, footer: 80 }, window)).toEqual(heights);
});
