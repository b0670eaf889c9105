// Things that the larger drawings are made of, all flat and in the palette's colours.
import { walletMark } from './marks';
import { amber, blue, jet, leafDark, lilia, peach, red, redDark, rose, white } from './palette';
import { box, clipped, dot, fill, group, line } from './svg';

const gold = '#F0A202';

/** A gold coin with the wallet's letter. */
export const coin = (x: number, y: number, r: number, rotate = 0) =>
  group(
    dot(0, 3, 30, gold) +
      dot(0, 0, 30, amber) +
      `<circle r="23.5" fill="none" stroke="${gold}" stroke-width="3"/>` +
      line('M-9.5 -8L-2 8.5C-1.2 10.3 1.2 10.3 2 8.5L6 0', white, 5) +
      dot(10, -8.5, 3.8, white),
    { x, y, scale: r / 30, rotate },
  );

/** A four-pointed sparkle. */
export const sparkle = (x: number, y: number, r: number, color: string) =>
  fill(
    `M${x} ${y - r}Q${x + r * 0.15} ${y - r * 0.15} ${x + r} ${y}Q${x + r * 0.15} ${y + r * 0.15} ${x} ${y + r}` +
      `Q${x - r * 0.15} ${y + r * 0.15} ${x - r} ${y}Q${x - r * 0.15} ${y - r * 0.15} ${x} ${y - r}Z`,
    color,
  );

export const cloud = (x: number, y: number, width: number, color: string, opacity = 1) =>
  group(
    fill(
      'M22 60C9 60 0 51 0 40C0 29 9 21 20 21C24 8 36 0 50 0C65 0 77 9 81 22C92 22 100 30 100 41C100 52 92 60 80 60Z',
      color,
    ),
    { x, y, scale: width / 100, opacity },
  );

/** A phone of 150 by 300; `screen` is drawn on its display, which measures 134 by 284. */
export const phone = (x: number, y: number, scale: number, screen: string, rotate = 0) =>
  group(
    box(0, 0, 150, 300, 28, jet) +
      group(clipped(box(0, 0, 134, 284, 21, white) + screen, box(0, 0, 134, 284, 21, white)), {
        x: 8,
        y: 8,
      }) +
      box(53, 15, 44, 9, 4.5, jet),
    { x, y, scale, rotate },
  );

/** A payment card of 160 by 100. */
export const card = (
  x: number,
  y: number,
  scale: number,
  color: string,
  dark: string,
  rotate = 0,
) =>
  group(
    clipped(
      box(0, 0, 160, 100, 14, color) +
        dot(150, 8, 62, dark) +
        dot(16, 112, 44, dark, 'fill-opacity="0.6"'),
      box(0, 0, 160, 100, 14, white),
    ) +
      box(16, 32, 26, 20, 5, amber) +
      line('M16 42H42M29 32V52', gold, 1.5) +
      [16, 46, 76].map((left) => box(left, 66, 22, 6, 3, white, 'fill-opacity="0.85"')).join('') +
      box(16, 80, 52, 5, 2.5, white, 'fill-opacity="0.55"') +
      group(walletMark(white), { x: 122, y: 12, scale: 1.05 }),
    { x, y, scale, rotate },
  );

/** A wallet of 180 by 130, open at the top for whatever is drawn behind it. */
export const wallet = (x: number, y: number, scale: number, color: string, dark: string) =>
  group(
    box(0, 14, 180, 122, 26, dark) +
      box(0, 26, 180, 110, 26, color) +
      fill(
        'M132 62H186C192 62 196 66 196 72V92C196 98 192 102 186 102H132C121 102 112 93 112 82C112 71 121 62 132 62Z',
        dark,
      ) +
      dot(134, 82, 9, white) +
      line('M20 40H96', white, 4, 'stroke-opacity="0.45" stroke-dasharray="1 11"'),
    { x, y, scale },
  );

/** A bank note of 120 by 64. */
export const note = (x: number, y: number, scale: number, rotate = 0) =>
  group(
    box(0, 0, 120, 64, 9, leafDark) +
      `<rect x="7" y="7" width="106" height="50" rx="5" fill="none" stroke="#5DB33F" stroke-width="3"/>` +
      dot(60, 32, 15, '#5DB33F') +
      line('M55 26L59 35.5C59.5 36.8 61 36.8 61.5 35.5L65 27', white, 3.2) +
      dot(22, 32, 4, '#5DB33F') +
      dot(98, 32, 4, '#5DB33F'),
    { x, y, scale, rotate },
  );

/** A tick in a disc. */
export const tick = (x: number, y: number, r: number, color: string) =>
  dot(x, y, r, white) +
  dot(x, y, r * 0.84, color) +
  line(
    `M${x - r * 0.36} ${y + r * 0.04}L${x - r * 0.08} ${y + r * 0.32}L${x + r * 0.4} ${y - r * 0.28}`,
    white,
    r * 0.2,
  );

/** A gift box of 100 by 100. */
export const gift = (
  x: number,
  y: number,
  scale: number,
  color = red,
  dark = redDark,
  ribbon = amber,
) =>
  group(
    box(8, 40, 84, 58, 8, color) +
      box(2, 26, 96, 22, 7, dark) +
      box(42, 26, 16, 72, 0, ribbon) +
      line(
        'M50 25C36 24 26 16 32 8C38 1 49 12 50 25C51 12 62 1 68 8C74 16 64 24 50 25Z',
        ribbon,
        6.5,
      ),
    { x, y, scale },
  );

/** A head and shoulders in a disc of radius 50. */
export const person = (
  x: number,
  y: number,
  r: number,
  ground: string,
  shirt: string,
  hair: string,
  skin = peach,
) =>
  group(
    clipped(
      dot(0, 0, 50, ground) +
        dot(0, 54, 34, shirt) +
        box(-8, 8, 16, 20, 8, skin) +
        dot(0, -6, 19, skin) +
        fill(
          'M-21 -6C-23 -24 -12 -32 1 -32C15 -32 23 -22 21 -6C17 -9 15 -13 14 -17C6 -12 -9 -12 -15 -16C-16 -12 -18 -9 -21 -6Z',
          hair,
        ) +
        dot(-7, -4, 2, jet) +
        dot(7, -4, 2, jet) +
        line('M-6 4C-3 7.5 3 7.5 6 4', jet, 2),
      dot(0, 0, 50, white),
    ),
    { x, y, scale: r / 50 },
  );

/** The look of a QR code, `size` wide. Nothing can be read from it. */
export function codePattern(x: number, y: number, size: number, color: string) {
  const cells = 13;
  const cell = size / cells;
  const inCorner = (column: number, row: number) =>
    (column < 5 && row < 5) || (column > 7 && row < 5) || (column < 5 && row > 7);
  let d = '';
  for (let row = 0; row < cells; row += 1) {
    for (let column = 0; column < cells; column += 1) {
      if (
        !inCorner(column, row) &&
        ((column + 3) * (row + 5) * 7 + column * 5 + row * 3) % 11 < 5
      ) {
        d += `M${x + column * cell} ${y + row * cell}h${cell}v${cell}h${-cell}Z`;
      }
    }
  }
  const corner = (column: number, row: number) =>
    `<rect x="${x + (column + 0.5) * cell}" y="${y + (row + 0.5) * cell}" width="${3 * cell}" height="${3 * cell}" rx="${cell * 0.7}" fill="none" stroke="${color}" stroke-width="${cell}"/>` +
    box(
      x + (column + 1.4) * cell,
      y + (row + 1.4) * cell,
      1.2 * cell,
      1.2 * cell,
      cell * 0.3,
      color,
    );
  return fill(d, color) + corner(0, 0) + corner(9, 0) + corner(0, 9);
}

/** Two lines of text as seen from afar. */
export const lines = (x: number, y: number, width: number, color = lilia) =>
  box(x, y, width, 7, 3.5, color) + box(x, y + 13, width * 0.62, 6, 3, color);

/** A plain list row on a phone's display. */
export const row = (y: number, color = rose, accent = blue) =>
  dot(26, y + 14, 13, color) + lines(48, y + 5, 62) + dot(118, y + 14, 5, accent);

/** A paper bag with a smile, 100 by 104. */
export const bag = (x: number, y: number, scale: number, color: string, dark: string) =>
  group(
    line('M32 34V22C32 10 40 3 50 3C60 3 68 10 68 22V34', dark, 7) +
      fill(
        'M16 26H84C88 26 91 29 91.500 33L97 90C97.500 98 92 104 85 104H15C8 104 2.500 98 3 90L8.500 33C9 29 12 26 16 26Z',
        color,
      ) +
      line('M32 54C36 68 42 74 50 74C58 74 64 68 68 54', white, 7.5),
    { x, y, scale },
  );
