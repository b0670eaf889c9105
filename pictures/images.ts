// The larger drawings: onboarding pages, the wallet's introduction, empty and error pages.
import { lively, size as ground } from './backdrops';
import { appMark, appMarkOn, walletMark } from './marks';
import {
  amber,
  blue,
  blueDark,
  blueDeep,
  blush,
  cream,
  jet,
  leaf,
  lilia,
  mint,
  mintLight,
  orange,
  pearl,
  red,
  redDark,
  redDeep,
  redLight,
  rose,
  roseDark,
  silver,
  sky,
  skyDark,
  smoke,
  stone,
  white,
} from './palette';
import { fork, knife } from './pins';
import { saveDensities } from './render';
import { box, clipped, dot, emoji, fill, glyph, group, line, oval, svg, text } from './svg';
import {
  bag,
  card,
  cloud,
  codePattern,
  coin,
  gift,
  lines,
  note,
  person,
  phone,
  row,
  sparkle,
  tick,
  wallet,
} from './things';

/**
 * A picture before it becomes a file: drawImages wraps the content with svg() at this size, so all
 * coordinates in it are in width by height units.
 */
interface Drawing {
  /**
   * Joined SVG markup without the outer svg element. Later parts paint over earlier ones, so the
   * order of the joined strings is the stacking order.
   */
  content: string;
  /**
   * Used twice by drawImages: for the svg() size and as the last argument of saveDensities.
   */
  width: number;
  height: number;
}

/**
 * Takes its arguments in the order of svg(). Nothing checks that the content fits the size, so a
 * changed size needs its coordinates reworked by hand.
 */
const drawn = (width: number, height: number, content: string): Drawing => ({
  content,
  width,
  height,
});

/** Food on a white plate. */
const dish = (name: string, x: number, y: number, r: number) =>
  dot(x, y + r * 0.09, r, redDeep, 'fill-opacity="0.35"') +
  dot(x, y, r, white) +
  emoji(name, x - r * 0.68, y - r * 0.68, r * 1.36);

/** The ground of the two welcome pictures: a full colour that ends in a wave. */
const wave = (color: string, dark: string, light: string) =>
  clipped(
    box(0, 0, 390, 375, 0, color) +
      dot(70, 40, 150, light, 'fill-opacity="0.55"') +
      dot(360, 260, 170, dark, 'fill-opacity="0.5"') +
      dot(330, 30, 46, light, 'fill-opacity="0.6"'),
    fill('M0 0H390V318C330 372 262 340 195 340C128 340 60 372 0 330Z', white),
  );

/**
 * The size must stay 390 by 375 because wave() has those numbers built in. The mark, 100 by 126 at
 * scale 1.5, covers 150 by 189 units from (120, 92), which centres it on x 195 and sets its tip
 * near y 281, on the oval shadow at 286. It is drawn after that shadow so that the tip stays
 * visible.
 */
const onboardingFood = drawn(
  390,
  375,
  wave(red, redDark, redLight) +
    line(
      'M62 118C110 60 280 52 330 122C372 184 318 286 206 292C96 298 26 200 62 118Z',
      white,
      2.5,
      'stroke-opacity="0.4" stroke-dasharray="1 11"',
    ) +
    oval(195, 286, 56, 10, redDeep, 'fill-opacity="0.5"') +
    group(appMarkOn(white, red), { x: 120, y: 92, scale: 1.5 }) +
    dish('hamburger', 68, 112, 40) +
    dish('pizza', 322, 104, 44) +
    dish('stuffed-flatbread', 52, 232, 36) +
    dish('green-salad', 338, 226, 36) +
    dish('french-fries', 196, 46, 31) +
    sparkle(122, 56, 10, white) +
    sparkle(272, 60, 8, amber) +
    sparkle(116, 288, 8, amber) +
    sparkle(284, 282, 10, white),
);

/**
 * Screen content in the phone's own units, 134 by 284, handed to phone() by onboardingOffers. The
 * dotted route is drawn before its two ends: it starts at (28, 196), the centre of the scooter's
 * disc, and stops at (66, 76), under the tip of the mark, so both ends are covered.
 */
const trackingScreen =
  box(0, 0, 134, 284, 0, sky) +
  fill('M-4 60L60 40L140 84V110L62 70L-4 92Z', white) +
  fill('M40 -4H62L92 290H66Z', white) +
  fill('M-4 190L140 150V174L-4 216Z', white) +
  box(6, 104, 34, 62, 8, mint) +
  box(96, 118, 50, 30, 8, skyDark) +
  line('M28 196L74 182L66 76', red, 5, 'stroke-dasharray="1 10"') +
  group(appMark(red), { x: 44, y: 26, scale: 0.42 }) +
  dot(28, 196, 17, white) +
  glyph('scooter-bold', 16, 184, 24, blue) +
  box(8, 226, 118, 50, 14, white) +
  emoji('takeout-box', 15, 235, 30) +
  lines(52, 240, 62, skyDark);

/**
 * Shares wave() and therefore the 390 by 375 size with onboardingFood. The ticket's side notches
 * are half circles: each arc of radius 11 joins points 22 apart (y 20 to 42) and bends inwards.
 * The map-point sign is 36 wide and starts at -18, so it is centred on its disc before the group
 * moves both.
 */
const onboardingOffers = drawn(
  390,
  375,
  wave(blue, blueDark, '#3CC0F4') +
    oval(196, 320, 84, 11, blueDeep, 'fill-opacity="0.45"') +
    phone(124, 36, 0.95, trackingScreen) +
    group(
      box(0, 0, 124, 52, 16, white) +
        dot(27, 26, 16, rose) +
        glyph('bell-bold', 17, 16, 20, red) +
        lines(52, 16, 58, silver),
      { x: 22, y: 86, rotate: -5 },
    ) +
    group(
      fill(
        'M14 0H96C104 0 110 6 110 14V20A11 11 0 0 0 110 42V48C110 56 104 62 96 62H14C6 62 0 56 0 48V42A11 11 0 0 0 0 20V14C0 6 6 0 14 0Z',
        amber,
      ) +
        line('M74 10V52', white, 3, 'stroke-dasharray="1 8"') +
        text('%', 38, 46, 42, white, { weight: 800 }),
      { x: 254, y: 108, rotate: 7 },
    ) +
    gift(36, 214, 0.78) +
    group(dot(0, 0, 30, white) + glyph('map-point-bold', -18, -18, 36, red), { x: 314, y: 238 }) +
    sparkle(78, 52, 10, white) +
    sparkle(316, 70, 9, white) +
    sparkle(290, 300, 8, amber),
);

/** Soft shapes that give the wallet's pictures depth on the red page. */
const glow = (x = 188, y = 192) =>
  dot(x, y, 150, redLight) + dot(x, y, 116, '#F0596A', 'fill-opacity="0.75"');

/**
 * Shared by the five 375-square pictures, so moving one star moves it in all of them. They add it
 * straight after glow() and before their subject, which may then cover a star.
 */
const stars =
  sparkle(52, 84, 12, white) +
  sparkle(326, 118, 9, amber) +
  sparkle(318, 300, 12, white) +
  dot(44, 268, 5, amber) +
  dot(292, 54, 5, white);

/**
 * A flat shadow whose height is a tenth of its width: an rx of 104 gives an ry of 10.4. Add it
 * before the object that stands on it, or it will paint over that object.
 */
const shade = (x: number, y: number, rx: number) =>
  oval(x, y, rx, rx * 0.1, redDeep, 'fill-opacity="0.55"');

/**
 * The note, the card and the first coin come before the wallet, so it covers them where they
 * overlap and they seem to stick out of it. The mark, 24 units at scale 2.9, is about 70 wide and
 * has to follow the wallet to be seen.
 */
const welcome = drawn(
  375,
  375,
  glow() +
    stars +
    shade(186, 318, 104) +
    note(128, 92, 1, -14) +
    card(172, 84, 0.86, blue, blueDark, 12) +
    coin(108, 118, 26, -12) +
    wallet(88, 162, 1.1, white, roseDark).replaceAll(white, white) +
    group(walletMark(red), { x: 116, y: 212, scale: 2.9 }) +
    coin(274, 72, 18, 10),
);

/**
 * The phone's screen is laid out on 134 by 284: panels 110 wide start at x 12, leaving 12 on
 * either side, and the plus sign sits at (67, 244), the exact middle of the button. The coins and
 * the arrow badge use the picture's own units instead.
 */
const topUp = drawn(
  375,
  375,
  glow() +
    stars +
    shade(188, 334, 70) +
    phone(
      122,
      62,
      0.9,
      box(0, 0, 134, 284, 0, rose) +
        box(12, 40, 110, 74, 16, red) +
        group(walletMark(white), { x: 22, y: 50, scale: 1 }) +
        lines(22, 84, 60, blush) +
        row(128, roseDark, leaf) +
        row(166, sky, leaf) +
        box(12, 226, 110, 36, 18, red) +
        line('M67 236V252M59 244H75', white, 4),
    ) +
    coin(92, 118, 30, -14) +
    coin(292, 154, 34, 12) +
    coin(84, 232, 20, 10) +
    coin(278, 246, 22, -10) +
    group(dot(0, 0, 27, white) + line('M0 11V-11M-9 -2L0 -11L9 -2', leaf, 6), { x: 272, y: 82 }),
);

/** An arc of dots that ends in an arrow head; it bends away from the picture's middle. */
const arrow = (from: number, level: number, to: number, x: number, y: number) => {
  // 1 when the arrow runs to the right, -1 when it runs to the left. It flips both the bend and
  // the head: from -54 to 54 the control points lie at y -34, above the ends, while from 54 to -54
  // they lie at 34, below. Halving from and to for the control points suits a span centred on
  // zero, as both callers use. Equal ends would give 0 and no arc.
  const side = Math.sign(to - from);
  return group(
    line(
      `M${from} ${level}C${from / 2} ${-34 * side} ${to / 2} ${-34 * side} ${to} ${level}`,
      white,
      5,
    ) +
      line(
        `M${to - 19 * side} ${level + 2 * side}L${to} ${level}L${to - 1 * side} ${level - 19 * side}`,
        white,
        5,
      ),
    { x, y },
  );
};

/**
 * Both arrows are centred on x 188, midway between the discs at 96 and 280. The discs reach from y
 * 134 to 258, so the arrows at 128 and 262 stay just outside and, running in opposite directions,
 * bend away from each other. Each disc comes before its person, or it would hide them.
 */
const transfer = drawn(
  375,
  375,
  glow() +
    stars +
    arrow(-54, 0, 54, 188, 128) +
    arrow(54, 0, -54, 188, 262) +
    dot(96, 196, 62, white) +
    person(96, 196, 56, sky, blue, '#5B3A29') +
    dot(280, 196, 62, white) +
    person(280, 196, 56, cream, red, jet, '#E8B48A') +
    note(142, 62, 0.78, -8) +
    coin(188, 306, 28, 8),
);

/**
 * The front card is white, so translucent white details on it would not show; replaceAll turns
 * them red. It matches the exact text of a white fill directly followed by fill-opacity, which
 * leaves solid white fills alone. If the markup's attribute order or the spelling of the colour
 * changes, the replacement silently does nothing.
 */
const createCard = drawn(
  375,
  375,
  glow() +
    stars +
    shade(188, 306, 112) +
    card(106, 92, 1.12, skyDark, blue, -13) +
    card(86, 138, 1.3, white, rose, 0).replaceAll(
      'fill="#FFFFFF" fill-opacity',
      'fill="#E91D34" fill-opacity',
    ) +
    group(walletMark(red), { x: 245, y: 153, scale: 1.36 }) +
    dot(294, 268, 34, white) +
    dot(294, 268, 28, leaf) +
    line('M294 255V281M281 268H307', white, 6.5) +
    coin(84, 100, 22, -12),
);

/**
 * The amber corners frame the code on the phone with 14 units on every side: the code spans x 32
 * to 102 and y 92 to 162, the corners x 18 to 116 and y 78 to 176. The red scan line at y 127 is
 * the code's middle. Move these three together.
 */
const payByCode = drawn(
  375,
  375,
  glow() +
    stars +
    shade(196, 336, 84) +
    group(
      box(0, 0, 150, 172, 22, white) + codePattern(20, 20, 110, jet) + lines(40, 144, 70, roseDark),
      { x: 52, y: 112, rotate: -7 },
    ) +
    phone(
      186,
      74,
      0.86,
      box(0, 0, 134, 284, 0, jet) +
        codePattern(32, 92, 70, white) +
        line(
          'M18 100V88C18 82 22 78 28 78H40M94 78H106C112 78 116 82 116 88V100M116 154V166C116 172 112 176 106 176H94M40 176H28C22 176 18 172 18 166V154',
          amber,
          5,
        ) +
        line('M14 127H120', red, 4) +
        box(24, 222, 86, 32, 16, red) +
        line('M57 238L64 245L78 231', white, 5),
      6,
    ) +
    tick(300, 104, 31, leaf),
);

/**
 * Phone, identity card and shield are stacked in that order. The portrait's box appears twice,
 * once as the white ground and once as the shape that clips the person, so both copies must keep
 * the same numbers. The dark red box is 4 units taller than the red one over it, which leaves a
 * thin lower edge.
 */
const verification = drawn(
  328,
  251,
  dot(164, 126, 112, rose) +
    dot(42, 60, 12, rose) +
    dot(292, 206, 14, rose) +
    sparkle(50, 190, 12, roseDark) +
    sparkle(284, 46, 14, roseDark) +
    oval(164, 226, 92, 8, roseDark) +
    phone(
      182,
      34,
      0.62,
      row(40, sky) + row(82, rose) + row(124, sky) + box(20, 196, 94, 36, 18, red),
      5,
    ) +
    group(
      box(0, 0, 158, 102, 14, redDark) +
        box(0, 0, 158, 98, 14, red) +
        box(0, 14, 158, 12, 0, redDark) +
        clipped(
          box(14, 36, 44, 50, 8, white) +
            group(person(0, 0, 26, white, blue, '#5B3A29'), { x: 36, y: 62 }),
          box(14, 36, 44, 50, 8, white),
        ) +
        box(70, 42, 72, 8, 4, white) +
        box(70, 58, 54, 7, 3.5, blush) +
        box(70, 74, 62, 7, 3.5, blush),
      { x: 46, y: 98, rotate: -6 },
    ) +
    group(
      fill(
        'M30 0C40 7 50 10 60 10V36C60 54 46 66 30 72C14 66 0 54 0 36V10C10 10 20 7 30 0Z',
        white,
      ) +
        fill(
          'M30 7C38 12 46 15 54 15.5V36C54 50 43 60 30 65.5C17 60 6 50 6 36V15.5C14 15 22 12 30 7Z',
          leaf,
        ) +
        line('M18 36L27 45L43 28', white, 6),
      { x: 64, y: 28, scale: 1.05 },
    ),
);

/**
 * Has its own red ground, unlike the pictures made for a red page. The people, dotted lines and
 * lower coins mirror each other about x 172: 84 pairs with 260, 118 with 226. The two large
 * circles run past the picture and are cut off by its edge.
 */
const invite = drawn(
  343,
  130,
  box(0, 0, 343, 130, 0, red) +
    dot(300, 6, 90, redLight) +
    dot(36, 130, 80, redDark) +
    person(84, 70, 38, white, blue, '#5B3A29') +
    person(260, 70, 38, white, orange, jet, '#E8B48A') +
    line(
      'M128 62C142 46 150 42 158 42M216 62C202 46 194 42 186 42',
      white,
      3.5,
      'stroke-dasharray="1 9"',
    ) +
    gift(138, 48, 0.68, white, rose, amber) +
    coin(118, 104, 13, -10) +
    coin(226, 104, 13, 10) +
    coin(172, 26, 15) +
    sparkle(34, 30, 8, white) +
    sparkle(312, 28, 9, amber) +
    sparkle(20, 96, 6, amber) +
    sparkle(322, 104, 7, white),
);

/**
 * The four rows are built from their top offsets, 48 apart, and the index picks each person's
 * colours from three parallel lists. With four entries in each list the fallbacks are not reached;
 * a fifth offset would use them. The join with an empty string matters, since adding an array to a
 * string would put commas in the markup.
 */
const contact = drawn(
  310,
  310,
  dot(155, 155, 136, redLight) +
    dot(155, 155, 104, '#F0596A', 'fill-opacity="0.75"') +
    oval(155, 292, 66, 7, redDeep, 'fill-opacity="0.55"') +
    phone(
      88,
      20,
      0.9,
      [46, 94, 142, 190]
        .map((top, index) =>
          group(
            person(
              27,
              18,
              17,
              [sky, cream, mintLight, rose][index] ?? sky,
              [blue, orange, leaf, red][index] ?? blue,
              [jet, '#5B3A29', jet, '#8A5A36'][index] ?? jet,
            ) +
              lines(52, 7, 46, silver) +
              glyph('plain-linear', 106, 8, 20, red),
            { x: 0, y: top },
          ),
        )
        .join('') + box(18, 240, 98, 28, 14, red),
    ) +
    group(dot(0, 0, 33, white) + glyph('refresh-linear', -19, -19, 38, leaf), { x: 248, y: 92 }) +
    coin(58, 206, 26, -12) +
    sparkle(50, 92, 11, white) +
    sparkle(264, 214, 10, amber),
);

/**
 * Stacks coins from the bottom up, so each one covers most of the face below. The y given is the
 * centre of the lowest coin's face, not the foot of the pile, which hangs about 17 units lower. A
 * count of 0 gives an empty string.
 */
const pile = (x: number, y: number, count: number) =>
  Array.from({ length: count }, (_, index) => {
    // Each coin lies 11 units higher: y 146 with three coins gives 146, 135 and 124. The front of
    // a side wall reaches 17.25 below its face and the next face ends at 21, so an amber sliver of
    // 3.75 parts the coins.
    const top = y - index * 11;
    return (
      fill(
        `M${x - 30} ${top}V${top + 9}C${x - 30} ${top + 20} ${x + 30} ${top + 20} ${x + 30} ${top + 9}V${top}Z`,
        '#F0A202',
      ) + oval(x, top, 30, 10, amber)
    );
  }).join('');

/**
 * The middle pile is drawn last because it overlaps its neighbours: piles are 60 wide, so it spans
 * x 90 to 150 while the others end at 96 and start at 144. Its top face is at y 84 (150 - 6 * 11),
 * below the coin at 48.
 */
const earn = drawn(
  240,
  180,
  dot(120, 92, 82, rose) +
    oval(120, 160, 84, 8, roseDark) +
    pile(66, 146, 3) +
    pile(174, 146, 5) +
    pile(120, 150, 7) +
    coin(120, 48, 27) +
    sparkle(50, 56, 10, amber) +
    sparkle(194, 50, 12, red),
);

/**
 * The piles stand 92 apart and are 60 wide, so they do not touch. Their top faces lie at y 115, 71
 * and 93; the coins hang 37 to 39 units above, so a changed count needs its coin moved by 11 per
 * step.
 */
const earnFrame = drawn(
  328,
  150,
  dot(164, 78, 66, redLight) +
    oval(164, 140, 118, 8, redDeep, 'fill-opacity="0.55"') +
    pile(72, 126, 2) +
    pile(164, 126, 6) +
    pile(256, 126, 4) +
    coin(72, 76, 24, -10) +
    coin(164, 32, 26) +
    coin(256, 56, 24, 10) +
    line(
      'M102 66C112 56 122 48 132 42M196 38C208 40 218 44 228 48',
      white,
      3,
      'stroke-dasharray="1 8"',
    ) +
    sparkle(36, 40, 10, white) +
    sparkle(298, 28, 9, amber) +
    sparkle(214, 88, 8, white),
);

/**
 * Everything on the mast mirrors about x 130. The red dot comes after the legs and hides their
 * open tops at y 84, and the badge comes last so that it lies over the mast's foot.
 */
const station = drawn(
  260,
  220,
  oval(130, 200, 110, 14, rose) +
    dot(130, 100, 84, rose) +
    cloud(8, 76, 70, sky) +
    cloud(186, 106, 62, sky) +
    line('M104 196L126 84M156 196L134 84', jet, 7) +
    line(
      'M110 166L152 182M150 166L108 182M115 138L148 154M145 138L112 154M119 112L143 126M141 112L117 126',
      jet,
      4,
    ) +
    line('M92 196H168', jet, 8) +
    dot(130, 74, 12, red) +
    line('M104 98C90 84 90 62 104 48M156 98C170 84 170 62 156 48', red, 7) +
    line(
      'M86 114C62 90 62 56 86 32M174 114C198 90 198 56 174 32',
      blush,
      7,
      'stroke-dasharray="17 13"',
    ) +
    group(
      dot(0, 0, 26, white) +
        dot(0, 0, 21, red) +
        line('M-7.5 -7.5L7.5 7.5M7.5 -7.5L-7.5 7.5', white, 6),
      { x: 188, y: 168 },
    ),
);

/**
 * The outer stroke straddles the edge, so a plate of radius 66 really reaches 67.5. Shapes that
 * clip it must allow for that.
 */
const plate = (x: number, y: number, r: number) =>
  dot(x, y, r, white) +
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${silver}" stroke-width="3"/>` +
  `<circle cx="${x}" cy="${y}" r="${r * 0.68}" fill="${pearl}" stroke="${silver}" stroke-width="2.5"/>`;

/**
 * One plate is drawn twice and clipped to its left and right parts along the same zigzag. The two
 * paths must list identical points there, and their outer sides at 80 clear the plate's 67.5. The
 * crack opens because the halves are set 20 units apart and tilted by -7 and 8 degrees. The face
 * is added afterwards in picture units, so it does not tilt with them.
 */
const error = drawn(
  260,
  220,
  dot(130, 104, 92, rose) +
    oval(130, 204, 96, 9, roseDark) +
    group(
      clipped(plate(0, 0, 66), fill('M-80 -80H14L2 -40L20 -16L-4 14L12 40L-2 80H-80Z', white)),
      { x: 122, y: 112, rotate: -7 },
    ) +
    group(clipped(plate(0, 0, 66), fill('M80 -80H14L2 -40L20 -16L-4 14L12 40L-2 80H80Z', white)), {
      x: 142,
      y: 114,
      rotate: 8,
    }) +
    dot(106, 104, 5, jet) +
    dot(160, 106, 5, jet) +
    line('M114 134C122 124 146 124 154 136', jet, 5) +
    group(fork(red, 2), { x: -4, y: 74, scale: 4.4, rotate: -6 }) +
    group(knife(red, 2), { x: 150, y: 58, scale: 4.4, rotate: 7 }) +
    sparkle(196, 30, 11, red) +
    sparkle(38, 52, 9, blush) +
    dot(62, 30, 5, blush),
);

/**
 * The clock badge overlaps the bag and therefore follows it. Its white disc is 2.2 units larger in
 * radius than the amber one, which leaves a rim that separates the two.
 */
const checkoutLoading = drawn(
  72,
  72,
  dot(36, 36, 35, rose) +
    bag(12.5, 11, 0.47, red, redDark) +
    dot(55, 55, 12, white) +
    dot(55, 55, 9.8, amber) +
    line('M55 49.5V55L58.8 57.4', white, 2.6),
);

/**
 * The dome and tray are both centred on x 90 in their group; the shift of 30 brings that to 120,
 * the middle of the square. The full lilia box leaves no transparent area.
 */
const noImage = drawn(
  240,
  240,
  box(0, 0, 240, 240, 0, lilia) +
    group(
      fill('M14 86C14 40 48 10 90 10C132 10 166 40 166 86Z', silver) +
        dot(90, 6, 9, silver) +
        line('M40 74C42 52 54 36 72 30', white, 6) +
        box(2, 94, 176, 14, 7, silver),
      { x: 30, y: 66 },
    ),
);

/**
 * The text starts at x 46, so each line has 150 units before the right edge; longer wording would
 * run out of the picture. The font used for rendering must contain the Turkish capitals.
 */
const institution = drawn(
  196,
  40,
  box(0, 2, 36, 36, 10, blueDeep) +
    line('M10 26V18M18 26V18M26 26V18M8 30H28M8 14L18 8L28 14Z', white, 2.6) +
    text('ELEKTRONİK PARA VE', 46, 18, 13, stone, { anchor: 'start', weight: 800, spacing: 0.1 }) +
    text('ÖDEME KURULUŞU', 46, 34, 13, smoke, { anchor: 'start', weight: 800, spacing: 0.1 }),
);

/** The drawings by file name. */
const images: Record<string, Drawing> = {
  checkout_loading: checkoutLoading,
  onboarding_brand: onboardingFood,
  onboarding_brand_2: onboardingOffers,
  station,
  error,
  search_not_found_icon_bg: drawn(ground, ground, lively(rose)),
  not_found_icon_bg_blue: drawn(ground, ground, lively(sky)),
  hosgeldin: welcome,
  parayukle: topUp,
  paratransferi: transfer,
  kartolustur: createCard,
  qrileode: payByCode,
  verification_steps: verification,
  generate_code: invite,
  contact,
  earn_vp: earn,
  earn_vp_frame: earnFrame,
  icon_background: drawn(ground, ground, lively(red)),
  noImage,
  emoney_logo: institution,
};

/**
 * Saves one picture at a time and waits for each. If one fails, the error reaches the caller and
 * the pictures after it are not saved, while the earlier ones are already done.
 */
export async function drawImages() {
  for (const [name, { content, width, height }] of Object.entries(images)) {
    // The key in images is the file name, so earn_vp is saved under src/assets/images/earn_vp at
    // width 240. Renaming a key changes the path that the rest of the app has to use.
    await saveDensities(`src/assets/images/${name}`, svg(width, height, content), width);
  }
}
