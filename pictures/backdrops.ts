// Soft grounds that stand behind another icon. One colour in several strengths, so that a tint keeps their look.
import { amber, blue, mint, red, redLight, leafDark } from './palette';
import { box, dot, fill, line } from './svg';

const blob = 'M58 8C87 7 109 27 110 56C111 88 89 111 59 110C29 109 8 89 8 60C8 30 30 9 58 8Z';
export const spark = (x: number, y: number, r: number) =>
  `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`;

export const size = 118;

/** A plain soft disc. */
export const disc = (color: string) => fill(blob, color);

/** The disc with a few small companions around it. */
export const lively = (color: string) =>
  fill(
    'M57 14C82 13 102 31 103 56C104 84 84 104 59 103C33 102 15 84 15 59C15 34 33 15 57 14Z',
    color,
  ) +
  fill(spark(104, 17, 9), color) +
  fill(spark(11, 98, 7), color) +
  dot(13, 20, 5, color, 'fill-opacity="0.7"') +
  dot(25, 8, 2.5, color) +
  dot(107, 98, 6, color, 'fill-opacity="0.7"') +
  dot(95, 110, 2.5, color);

/** The disc of a success, with confetti. */
export const festive = () =>
  fill(
    'M57 14C82 13 102 31 103 56C104 84 84 104 59 103C33 102 15 84 15 59C15 34 33 15 57 14Z',
    mint,
  ) +
  box(7, 24, 10, 4, 2, red, 'transform="rotate(-35 12 26)"') +
  box(99, 12, 10, 4, 2, amber, 'transform="rotate(40 104 14)"') +
  box(103, 92, 10, 4, 2, blue, 'transform="rotate(-50 108 94)"') +
  box(12, 96, 9, 4, 2, leafDark, 'transform="rotate(35 16 98)"') +
  dot(28, 9, 3, amber) +
  dot(111, 36, 3, redLight) +
  dot(6, 62, 2.5, blue) +
  dot(88, 110, 3, red) +
  line('M84 7C87 9 86 12 89 14', blue, 2.5) +
  line('M30 108C33 106 36 109 39 107', amber, 2.5);
