// The marks of the app and of its wallet.
import { red, white } from './palette';
import { dot, fill, group, line, punched } from './svg';

/** The map pin of the app's mark, 100 wide and 126 high, its tip at the bottom. */
export const pinShape =
  'M50 0C77.6 0 100 22 100 49.5C100 74 82 92 66 109C61 114.5 57 120 54.5 123.5C52.3 126.6 47.7 126.6 45.5 123.5' +
  'C43 120 39 114.5 34 109C18 92 0 74 0 49.5C0 22 22.4 0 50 0Z';

/** The M with a smile, drawn to sit in the pin. */
export const smileShape = 'M27 69V33C30 47 39 56.5 50 56.5C61 56.5 70 47 73 33V69';

const smile = (color: string) => line(smileShape, color, 13.5);

/** The mark in one colour with the letter cut out; 100 by 126. */
export const appMark = (color = red) => punched(fill(pinShape, color), smile(white), 100, 126);

/** The mark on a coloured ground: a solid pin with a solid letter. */
export const appMarkOn = (pin: string, letter: string) => fill(pinShape, pin) + smile(letter);

export const circledMark = () =>
  dot(50, 50, 50, red) + group(appMarkOn(white, red), { x: 23, y: 16, scale: 0.54 });

const coin = 'M12 2C19.6 2 22 4.4 22 12C22 19.6 19.6 22 12 22C4.4 22 2 19.6 2 12C2 4.4 4.4 2 12 2Z';
const v = 'M7.1 8.4L10.75 16.1C11.05 16.75 11.95 16.75 12.25 16.1L14.4 11.6';

/** The wallet's mark: a soft coin with a V whose arm tosses a smaller coin; 24 by 24. */
export const walletMark = (color = red) =>
  punched(fill(coin, color), line(v, white, 2.3) + dot(16.5, 7.9, 1.75, white), 24, 24);

export const walletMarkOutline = (color = red) =>
  line(
    'M12 2.75C19 2.75 21.25 5 21.25 12C21.25 19 19 21.25 12 21.25C5 21.25 2.75 19 2.75 12C2.75 5 5 2.75 12 2.75Z',
    color,
    1.5,
  ) +
  line(v, color, 1.6) +
  dot(16.4, 8, 1.45, color);
