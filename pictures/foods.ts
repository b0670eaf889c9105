// Food and drink for the local back end's menus. Each is drawn in a square of 200.
import { white } from './palette';
import { box, clipped, dot, emoji, fill, group, line, oval } from './svg';

const crust = '#E3A857';
const crustDark = '#C98A3B';
const dough = '#F6D59B';
const mince = '#A8432B';
const minceLight = '#C25A3A';
const herb = '#5E9E3A';
const herbDark = '#3F7D27';
const tomato = '#E2452F';
const cheese = '#FFCB45';
const cheeseLight = '#FFE08A';
const brown = '#7B4526';
const brownDark = '#5A2F18';
const cream = '#FFF6E3';
const lemon = '#FFD93B';
/**
 * Besides edging plates, bowls and the saucer, this outlines the egg in breakfast, which is white
 * on a plate that is nearly white itself.
 */
const china = '#E4E8EC';

/** Small marks strewn over a round surface, always the same ones. */
function strewn(
  count: number,
  x: number,
  y: number,
  radius: number,
  draw: (x: number, y: number, index: number) => string,
) {
  // In radians, about 137.5 degrees. Turning by this angle from one mark to the next keeps the
  // marks from lining up in spokes, and since nothing is random a redraw gives the same picture.
  const goldenAngle = 2.39996;
  return Array.from({ length: count }, (_, index) => {
    // The square root gives every mark an equal share of the area; without it they would crowd at
    // the middle. The added half keeps the first off the centre and the last inside the radius:
    // with 16 marks and radius 78 they run from about 13.8 to 76.8. This bounds the centres, so a
    // mark near the edge still reaches out by its own size.
    const distance = radius * Math.sqrt((index + 0.5) / count);
    const angle = index * goldenAngle;
    return draw(
      Math.round((x + distance * Math.cos(angle)) * 10) / 10,
      Math.round((y + distance * Math.sin(angle)) * 10) / 10,
      index,
    );
  }).join('');
}

const whole = (name: string) => emoji(name, 16, 16, 168);

/** A plate seen from above. */
const onPlate = (content: string) =>
  dot(100, 100, 96, white) +
  `<circle cx="100" cy="100" r="94" fill="none" stroke="${china}" stroke-width="4"/>` +
  dot(100, 100, 72, '#F4F6F8') +
  content;

/**
 * Drawn about the middle of the cut edge, with the peel hanging below it, so x and y place that
 * edge and a turn swings the wedge round it. The pulp has radius 18 but starts 2 lower, which
 * leaves a rind of 4 at the bottom.
 */
const lemonWedge = (x: number, y: number, scale = 1, rotate = 0) =>
  group(
    fill('M-24 0A24 24 0 0 0 24 0Z', lemon) +
      fill('M-18 2A18 18 0 0 0 18 2Z', '#FFF0A3') +
      line('M0 3V17M-1 3L-11 13M1 3L11 13', lemon, 2.2),
    { x, y, scale, rotate },
  );

const parsley = (x: number, y: number, scale = 1, rotate = 0) =>
  group(
    line('M0 22V0', herbDark, 3) +
      dot(-8, 2, 8, herb) +
      dot(8, 2, 8, herb) +
      dot(0, -8, 9, herb) +
      dot(-1, -1, 5, herbDark),
    { x, y, scale, rotate },
  );

/**
 * Every measure is a share of r, so slices of any size look alike. One pale oval is drawn above
 * the centre and turned to 0, 120 and 240 degrees; it reaches 0.42 + 0.27 = 0.69 of r, inside the
 * flesh that ends at 0.78.
 */
const tomatoSlice = (x: number, y: number, r: number) =>
  dot(x, y, r, tomato) +
  dot(x, y, r * 0.78, '#F0705A') +
  [0, 120, 240]
    .map((angle) =>
      group(oval(0, -r * 0.42, r * 0.2, r * 0.27, '#FBC7A5'), { x, y, rotate: angle }),
    )
    .join('');

const pepper = (x: number, y: number, rotate: number) =>
  group(
    fill(
      'M0 -34C11 -34 13 -20 11 -4C9 14 5 28 0 36C-5 28 -9 14 -11 -4C-13 -20 -11 -34 0 -34Z',
      herb,
    ) +
      line('M0 -34V-44', herbDark, 5) +
      line('M4 -22C5 -10 4 2 2 12', '#8CC46A', 3),
    { x, y, rotate },
  );

/**
 * A new filling needs a thickness in burger and a branch of its own in the loop there; with the
 * thickness alone it would leave an empty gap in the stack.
 */
type Filling = 'patty' | 'chicken' | 'cheese';

/** A burger with the given fillings, the lowest first. */
function burger(fillings: Filling[]) {
  // How far each filling lifts the stack, which is less than it is drawn high: a patty is 22 high
  // and lifts by 20, so it overlaps what lies below by 2. Cheese lifts by 5 while its corners hang
  // as far as 22 down.
  const thickness = { patty: 20, chicken: 24, cheese: 5 };
  const height = fillings.reduce((sum, filling) => sum + thickness[filling], 0);
  // The top of whatever lies highest so far, at first the bottom bun. Half the height goes down
  // and half goes up, so the middle stays at y 113: one patty spans 50 to 176, and two patties
  // with two cheeses span 35 to 191. Fillings adding up to more than 68 would leave the square.
  let floor = 136 + height / 2;
  let content = fill(
    `M26 ${floor}H174V${floor + 12}C174 ${floor + 24} 164 ${floor + 30} 152 ${floor + 30}H48C36 ${floor + 30} 26 ${floor + 24} 26 ${floor + 12}Z`,
    crust,
  );
  // The step up comes before the drawing, so floor is the upper edge of the filling being drawn.
  // Going from the bottom up paints each filling over the one under it, which lets the cheese hang
  // over the meat.
  for (const filling of fillings) {
    floor -= thickness[filling];
    if (filling === 'patty')
      content += box(20, floor, 160, 22, 11, brown) + box(30, floor + 4, 90, 4, 2, '#95593A');
    if (filling === 'chicken') {
      // Just the x of the strewn marks is used; their height comes from the index, in three rows
      // at 7, 13 and 19 below the top edge. With radius 78 about x 100 they stay within the
      // coating's 18 to 182.
      content +=
        box(18, floor, 164, 26, 13, '#E08F2C') +
        strewn(16, 100, 0, 78, (x, _, index) =>
          dot(x, floor + 7 + (index % 3) * 6, 2.4, '#F6BC5E'),
        );
    }
    if (filling === 'cheese') {
      content += fill(
        `M24 ${floor}H176L160 ${floor + 8}H128L112 ${floor + 22}L94 ${floor + 8}H62L50 ${floor + 16}L38 ${floor + 8}Z`,
        cheese,
      );
    }
  }
  // The lower edge of the top bun. The 18 between it and the last filling make room for the tomato
  // and for the lettuce painted over it. The bun, its highlight and the seeds are all measured
  // from here, so they rise and sink with the stack.
  const top = floor - 18;
  return (
    content +
    box(26, floor - 9, 148, 11, 5, tomato) +
    fill(
      `M18 ${top + 6}C18 ${top - 4} 182 ${top - 4} 182 ${top + 6}C182 ${top + 16} 170 ${top + 16} 164 ${top + 10}C156 ${top + 20} 142 ${top + 18} 136 ${top + 10}C128 ${top + 20} 112 ${top + 19} 106 ${top + 10}C98 ${top + 20} 84 ${top + 19} 78 ${top + 10}C70 ${top + 20} 54 ${top + 18} 48 ${top + 10}C40 ${top + 18} 18 ${top + 18} 18 ${top + 6}Z`,
      '#7CC04B',
    ) +
    fill(
      `M24 ${top}C24 ${top - 40} 58 ${top - 58} 100 ${top - 58}C142 ${top - 58} 176 ${top - 40} 176 ${top}Z`,
      crust,
    ) +
    line(`M42 ${top - 20}C48 ${top - 36} 62 ${top - 44} 78 ${top - 47}`, '#F3C67F', 7) +
    [
      [84, 30],
      [108, 42],
      [128, 28],
      [104, 20],
      [146, 18],
      [66, 16],
    ]
      .map(([x = 0, up = 0], index) =>
        group(oval(0, 0, 4.6, 2.6, cream), { x, y: top - up, rotate: index * 37 }),
      )
      .join('')
  );
}

/**
 * Toppings are given in the coordinates of the 200 square and lie above the cheese but under the
 * cuts. The three cut lines cross at 100 100 and reach the edge of the crust at 88, which makes
 * six slices.
 */
const pizza = (toppings: string) =>
  dot(100, 100, 92, crustDark) +
  dot(100, 100, 88, crust) +
  dot(100, 100, 74, tomato) +
  dot(100, 100, 70, cheeseLight) +
  strewn(9, 100, 100, 58, (x, y) => dot(x, y, 11, cheese, 'fill-opacity="0.6"')) +
  toppings +
  line('M100 12V188M24 56L176 144M24 144L176 56', '#D9933F', 2.5, 'stroke-opacity="0.55"');

const leafOn = (x: number, y: number, rotate: number) =>
  group(
    fill('M-15 0C-8 -12 8 -12 15 0C8 12 -8 12 -15 0Z', herb) + line('M-11 0H11', herbDark, 1.8),
    { x, y, rotate },
  );

const margherita = pizza(
  [
    [66, 72],
    [134, 80],
    [100, 132],
    [60, 122],
    [142, 126],
  ]
    .map(([x = 0, y = 0]) => dot(x, y, 12, white))
    .join('') +
    leafOn(98, 72, 20) +
    leafOn(82, 104, -40) +
    leafOn(124, 108, 65) +
    leafOn(106, 158, -10),
);

/**
 * The dark rings are strokes without a fill, so the pizza shows through them: radius 6.5 with a
 * stroke of 5 covers 4 to 9 from the centre.
 */
const mixedPizza = pizza(
  [
    [64, 66],
    [122, 54],
    [150, 100],
    [60, 122],
    [106, 104],
    [124, 150],
    [84, 158],
  ]
    .map(
      ([x = 0, y = 0]) =>
        dot(x, y, 14, '#C93A2B') +
        dot(x - 3, y - 3, 3, '#E2705D') +
        dot(x + 4, y + 4, 2.2, '#E2705D'),
    )
    .join('') +
    [
      [92, 76],
      [142, 74],
      [84, 132],
      [146, 132],
    ]
      .map(
        ([x = 0, y = 0]) =>
          `<circle cx="${x}" cy="${y}" r="6.5" fill="none" stroke="#2F2F36" stroke-width="5"/>`,
      )
      .join('') +
    [
      [44, 94, 20],
      [112, 80, -40],
      [104, 130, 70],
      [128, 116, 10],
    ]
      .map(([x = 0, y = 0, rotate = 0]) => group(box(-9, -3, 18, 6, 3, herb), { x, y, rotate }))
      .join(''),
);

/**
 * Goes round in fours: one herb, one red and two of mince. Among the lahmacun's 70 marks that
 * makes 18, 18 and 34.
 */
const minced = (count: number, x: number, y: number, radius: number) =>
  strewn(count, x, y, radius, (left, top, index) =>
    index % 4 === 0
      ? dot(left, top, 3.4, herb)
      : index % 4 === 1
        ? dot(left, top, 3, '#E8745A')
        : dot(left, top, 4.6, minceLight),
  );

/**
 * Bread and topping are drawn about 0 0 and tilted together; the parsley and lemon stay outside
 * that group, so their places and turns are those of the square.
 */
const lahmacun =
  group(
    oval(0, 0, 94, 82, crustDark) +
      oval(0, 0, 90, 78, dough) +
      [
        [-78, 18],
        [60, -48],
        [-30, -68],
        [74, 26],
        [10, 72],
      ]
        .map(([x = 0, y = 0]) => dot(x, y, 5, crustDark, 'fill-opacity="0.6"'))
        .join('') +
      oval(0, 0, 77, 66, mince) +
      group(minced(70, 0, 0, 68), { scale: 1 }),
    { x: 100, y: 94, rotate: -10 },
  ) +
  parsley(154, 140, 1.25, 30) +
  parsley(138, 154, 1, -20) +
  lemonWedge(58, 152, 1.25, -18);

const boat =
  'M-98 0C-70 -40 -34 -48 0 -48C34 -48 70 -40 98 0C70 40 34 48 0 48C-34 48 -70 40 -98 0Z';
/**
 * Serves twice: as the base colour of a filling and, in pide, as the shape the whole filling is
 * cut to. With two different outlines, bare crust could show inside the edge.
 */
const inside =
  'M-70 0C-50 -25 -26 -31 0 -31C26 -31 50 -25 70 0C50 25 26 31 0 31C-26 31 -50 25 -70 0Z';
/**
 * A filling is drawn in the boat's own coordinates and may run past the opening, because it is
 * clipped to it. The smaller copy of the boat at 0.96 leaves a dark edge, about 4 wide at the tips
 * and 2 at the sides.
 */
const pide = (filling: string) =>
  group(
    fill(boat, crustDark) +
      group(fill(boat, crust), { scale: 0.96 }) +
      line('M-74 -16C-52 -36 -26 -40 0 -40C26 -40 52 -36 74 -16', '#F3C67F', 6) +
      clipped(filling, `<path d="${inside}"/>`),
    { x: 100, y: 100, rotate: -32 },
  );

/**
 * Multiplying y flattens the round scatter to suit the long opening: radius 54 becomes about 30 on
 * either side of the middle line, against the opening's 31. The egg comes last so that no mark
 * covers it.
 */
const cheesePide = pide(
  fill(inside, cheese) +
    strewn(12, 0, 0, 54, (x, y) => dot(x, y * 0.55, 9, cheeseLight)) +
    strewn(14, 0, 0, 60, (x, y) => dot(x, y * 0.5, 2.6, '#DB9130')) +
    dot(0, 0, 17, white) +
    dot(0, 0, 9, '#FF9F1C'),
);

/**
 * Two marks in three are mince and every third is a smaller herb. They reach up to about 33 from
 * the middle line, beyond the opening's 31, and pide trims what stands over.
 */
const mincedPide = pide(
  fill(inside, mince) +
    strewn(60, 0, 0, 66, (x, y, index) =>
      dot(x, y * 0.5, index % 3 ? 4.4 : 3, index % 3 ? minceLight : herb),
    ) +
    [-38, 0, 38].map((x) => tomatoSlice(x, 0, 11)).join(''),
);

const meatball = (x: number, y: number, rotate: number) =>
  group(
    box(-27, -12, 54, 24, 12, brownDark) +
      box(-27, -13, 54, 22, 11, brown) +
      line('M-12 -9L-7 6M0 -9L5 6M12 -9L17 6', brownDark, 3),
    { x, y, rotate },
  );

/**
 * Grains are strewn to r - 4, and half a grain is 3.8 long, so none sticks out of the mound
 * however it is turned.
 */
const rice = (x: number, y: number, r: number) =>
  dot(x, y, r, '#FFFBEF') +
  strewn(26, x, y, r - 4, (left, top, index) =>
    group(oval(0, 0, 3.8, 1.9, index % 3 ? '#F0E4C4' : '#E4D2A2'), {
      x: left,
      y: top,
      rotate: index * 50,
    }),
  );

const meatballPlate = onPlate(
  rice(128, 64, 30) +
    pepper(48, 98, -14) +
    meatball(94, 104, -12) +
    meatball(104, 130, -12) +
    meatball(84, 78, -12) +
    tomatoSlice(146, 112, 17) +
    tomatoSlice(134, 142, 13),
);

/**
 * Each point is x, y and turn, and a number left out counts as zero without an error. Colours
 * alternate by place in the list, and later strips cover earlier ones, so the order of the points
 * matters.
 */
const strips = (points: number[][]) =>
  points
    .map(([x = 0, y = 0, rotate = 0], index) =>
      group(
        fill(
          'M-29 -5C-16 -15 14 -14 27 -7C34 -3 32 8 24 9C10 5 -12 5 -24 10C-33 9 -35 0 -29 -5Z',
          index % 2 ? '#9A5A33' : brown,
        ) + line('M-21 -2C-8 -8 10 -8 20 -4', '#C28455', 3),
        { x, y, rotate },
      ),
    )
    .join('');

const donerPlate = onPlate(
  rice(70, 68, 32) +
    strips([
      [104, 92, 10],
      [128, 108, -20],
      [92, 116, 24],
      [122, 132, 6],
      [86, 140, -12],
      [134, 84, 30],
    ]) +
    tomatoSlice(56, 112, 15) +
    pepper(152, 66, 40),
);

const iskender = onPlate(
  strewn(14, 84, 96, 46, (x, y, index) =>
    group(box(-11, -11, 22, 22, 4, index % 2 ? crust : '#EDBB72'), { x, y, rotate: index * 31 }),
  ) +
    strips([
      [66, 74, 10],
      [98, 66, -14],
      [76, 98, 20],
      [112, 94, -6],
      [70, 124, -16],
      [104, 122, 12],
      [94, 144, 0],
    ]) +
    line('M48 82C66 70 74 96 92 84C108 74 112 104 126 96M56 116C72 104 84 128 100 116', tomato, 6) +
    dot(140, 128, 25, white) +
    dot(136, 124, 14, '#F4F1EA'),
);

/**
 * The lower bread is painted after the filling and starts at y 30, so it hides whatever part of
 * the filling hangs below that.
 */
const sandwich = (filling: string) =>
  group(
    fill('M-90 10C-90 -34 -60 -44 0 -44C60 -44 90 -34 90 10Z', crust) +
      line('M-58 -22L-44 -10M-28 -30L-12 -16M6 -32L22 -18M40 -28L54 -14', '#F3C67F', 6) +
      box(-84, 6, 168, 12, 6, '#7CC04B') +
      filling +
      fill('M-90 30H90C90 50 72 54 54 54H-54C-72 54 -90 50 -90 30Z', crustDark),
    { x: 100, y: 98, rotate: -8 },
  );

/**
 * The meatballs are 40 wide and stand 38 apart, so they overlap by 2, and the three tomatoes sit
 * on those joints.
 */
const meatballBread = sandwich(
  [-58, -20, 18, 56].map((x) => box(x - 20, 12, 40, 20, 10, brown)).join('') +
    [-38, 0, 38].map((x) => dot(x, 14, 8, tomato)).join(''),
);

/** A bowl seen from above. */
const bowl = (soup: string, more: string, rim = white) =>
  dot(100, 100, 88, china) + dot(100, 98, 86, rim) + dot(100, 98, 68, soup) + more;

const lentilSoup = bowl(
  '#F0A03A',
  line('M62 92C74 70 112 66 130 84C140 96 128 118 108 116', '#D9532C', 6) +
    strewn(16, 102, 100, 46, (x, y) => dot(x, y, 2.6, herb)) +
    lemonWedge(152, 150, 1.3, -30),
);

const ricePudding = bowl(
  '#FFF1D2',
  [
    [78, 78, 24, 16],
    [120, 88, 28, 18],
    [92, 124, 26, 15],
    [132, 122, 12, 9],
  ]
    .map(
      ([x = 0, y = 0, rx = 0, ry = 0]) =>
        oval(x, y, rx, ry, '#C77E35') + oval(x - 3, y - 2, rx * 0.6, ry * 0.55, '#9A5620'),
    )
    .join(''),
  '#C8744A',
);

/**
 * r runs along the middle of the band, which is 0.44 of r wide, so the outer edge lies at 1.22 r:
 * about 44 for a ring of 36. The highlight follows that same middle line at the upper left.
 */
const ring = (x: number, y: number, r: number, color: string, light: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${color}" stroke-width="${r * 0.44}"/>` +
  `<path d="M${x - r * 0.86} ${y - r * 0.5}A${r} ${r} 0 0 1 ${x - r * 0.2} ${y - r * 0.98}" fill="none" stroke="${light}" stroke-width="${r * 0.14}" stroke-linecap="round"/>`;

const onionRings =
  ring(66, 84, 36, '#D98A2B', '#F3BD6B') +
  ring(136, 76, 34, '#E39A3A', '#F6CB83') +
  ring(100, 132, 38, '#E0922F', '#F6C678') +
  ring(150, 140, 26, '#D98A2B', '#F3BD6B');

const sesame = Array.from({ length: 46 }, (_, index) => {
  const angle = (index * 360) / 46;
  // Index times 7 modulo 4 runs 0, 3, 2, 1, which puts neighbouring seeds at 58, 79, 72 and 65
  // from the centre, scattered across a ring that covers 49.5 to 86.5.
  const out = 58 + ((index * 7) % 4) * 7;
  // Two groups because there are two turns: the inner one moves the seed out along x and spins it
  // where it lies, and the outer one swings it round the centre of the ring.
  return group(group(oval(0, 0, 4.6, 2.5, '#FBE7B8'), { x: out, rotate: index * 47 }), {
    x: 100,
    y: 100,
    rotate: angle,
  });
}).join('');

/**
 * The light ring is narrower than the dark one and sits 1 higher, so the dark edge is 4 thick
 * below and 2 above. These constants are built while the module loads, so sesame has to be
 * declared before this.
 */
const simit =
  `<circle cx="100" cy="100" r="68" fill="none" stroke="#8F4C1B" stroke-width="43"/>` +
  `<circle cx="100" cy="99" r="68" fill="none" stroke="#B8682A" stroke-width="37"/>` +
  Array.from({ length: 12 }, (_, index) =>
    group(line('M50 -8L86 10', '#8F4C1B', 3.5, 'stroke-opacity="0.6"'), {
      x: 100,
      y: 100,
      rotate: index * 30,
    }),
  ).join('') +
  sesame;

const pistachio = (x: number, y: number, r: number, count: number) =>
  strewn(count, x, y, r, (left, top, index) =>
    dot(left, top, index % 3 ? 3.4 : 2.4, index % 2 ? '#7DB13C' : '#5C8F25'),
  );

const baklavaPiece = (x: number, y: number) =>
  group(
    fill('M-46 0L0 -28L46 0V20L0 48L-46 20Z', '#B8701F') +
      fill('M-46 0L0 28V48L-46 20Z', '#D48B2C') +
      line('M-46 7L0 35L46 7M-46 14L0 42L46 14', '#F3C262', 2.6) +
      fill('M-46 0L0 -28L46 0L0 28Z', '#F0AE45') +
      fill('M-34 0L0 -21L34 0L0 21Z', '#F7C768') +
      group(pistachio(0, 0, 17, 16), { scale: 1 }),
    { x, y },
  );

/**
 * From back to front, so that each nearer piece covers the sides of those behind it. The steps of
 * 48 across and 30 down are 2 more than half a top face, which leaves a narrow gap.
 */
const baklava =
  baklavaPiece(100, 52) + baklavaPiece(52, 82) + baklavaPiece(148, 82) + baklavaPiece(100, 112);

/**
 * The 26 threads at 13.85 degrees come to 360.1, so they close the circle evenly. They start 18
 * from the centre, under the green disc of 24, which hides their inner ends.
 */
const kunefe =
  dot(100, 100, 92, '#B9C0C7') +
  dot(100, 100, 86, '#DDE2E6') +
  dot(100, 100, 74, '#D97A1E') +
  dot(100, 98, 70, '#F0962E') +
  Array.from({ length: 26 }, (_, index) =>
    group(line('M18 0C32 -5 46 6 64 -1', index % 2 ? '#F9B85A' : '#D97A1E', 2.6), {
      x: 100,
      y: 98,
      rotate: index * 13.85,
    }),
  ).join('') +
  dot(100, 98, 24, '#6A9C2F') +
  pistachio(100, 98, 25, 30);

/**
 * The handle comes first so that the pan covers its inner end. The pan is centred at 92 rather
 * than 100, which leaves the handle room up to the right edge of the square.
 */
const menemen =
  box(158, 88, 42, 20, 10, '#3A3A42') +
  dot(92, 100, 84, '#3A3A42') +
  dot(92, 100, 72, tomato) +
  strewn(12, 92, 100, 56, (x, y, index) =>
    oval(
      x,
      y,
      16,
      12,
      index % 3 ? '#FFC93C' : '#FFE7A0',
      `transform="rotate(${index * 40} ${x} ${y})"`,
    ),
  ) +
  strewn(14, 92, 100, 58, (x, y, index) =>
    group(box(-8, -3, 16, 6, 3, herb), { x: x + 4, y: y - 5, rotate: index * 53 }),
  );

const breakfast = onPlate(
  fill(
    'M44 66C58 42 92 46 98 66C108 86 88 104 70 100C48 102 34 86 44 66Z',
    white,
    `stroke="${china}" stroke-width="2"`,
  ) +
    dot(72, 74, 14, '#FF9F1C') +
    dot(67, 69, 4, '#FFC56B') +
    tomatoSlice(128, 62, 15) +
    tomatoSlice(148, 82, 13) +
    [
      [116, 96],
      [134, 104],
      [120, 114],
    ]
      .map(([x = 0, y = 0]) => oval(x, y, 9, 7, '#2F2F36') + dot(x - 2, y - 2, 2, '#77777F'))
      .join('') +
    fill('M52 122L96 112L100 142L60 150Z', cheeseLight) +
    dot(72, 130, 4, cheese) +
    dot(86, 136, 5, cheese) +
    [112, 124, 136].map((x) => dot(x, 142, 10, '#A9D36B') + dot(x, 142, 6, '#D7EDB2')).join(''),
);

/**
 * The outer shape. The drink is clipped to a smaller one inside it, which ends at 182 where this
 * ends at 188, so a pale wall stays visible; a change to one needs a matching change to the other.
 */
const glassShape = 'M52 34H148L136 176C135 184 130 188 122 188H78C70 188 65 184 64 176Z';

/** A tall glass; the drink stands up to y 52. */
const glass = (drink: string, more = '', behind = '') =>
  behind +
  fill(glassShape, '#E8F3FA') +
  clipped(
    box(40, 52, 120, 140, 0, drink) + more,
    `<path d="M58 40H142L130.500 174C130 180 127 182 121 182H79C73 182 70 180 69.500 174Z"/>`,
  ) +
  line('M66 62L73 150', white, 6, 'stroke-opacity="0.55"');

/**
 * Handed to glass as the part behind. The glass is painted over it, so the lower end at y 60
 * vanishes and the straw appears to stand up from the rim at 34.
 */
const straw = (color: string) => line('M112 60L126 8L146 2', color, 7);
const ice = (x: number, y: number, rotate: number) =>
  group(box(-13, -13, 26, 26, 5, white, 'fill-opacity="0.5"'), { x, y, rotate });

/** Served in a copper cup. */
const ayran =
  fill('M48 52H152L138 176C137 184 131 188 123 188H77C69 188 63 184 62 176Z', '#C8744A') +
  fill('M120 52H152L138 176C137 184 131 188 123 188H108Z', '#A95A34') +
  line('M56 92H146M62 148H139', '#E8A27C', 5) +
  [0, 1, 2, 3].map((step) => dot(74 + step * 17.5, 120, 5, '#E8A27C')).join('') +
  [
    [58, 48, 15],
    [80, 38, 19],
    [106, 34, 20],
    [130, 42, 17],
    [146, 50, 12],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, white) + dot(x - 4, y - 3, r * 0.45, '#E3E9EE'))
    .join('') +
  box(50, 44, 100, 14, 7, white);

const orangeSoda = glass(
  '#FF9A2E',
  ice(84, 76, 14) + ice(118, 90, -18) + strewn(14, 100, 130, 42, (x, y) => dot(x, y, 3, '#FFC98B')),
  straw('#E91D34'),
);

/**
 * The lemon slice and parsley are added after glass returns, since they sit at the rim and would
 * be clipped if they were part of the drink.
 */
const lemonade =
  glass(
    '#FFE36E',
    ice(116, 78, 20) + ice(86, 108, -12) + strewn(8, 100, 146, 30, (x, y) => dot(x, y, 3, white)),
    straw(herb),
  ) +
  group(
    dot(0, 0, 25, lemon) +
      dot(0, 0, 20, '#FFF6C2') +
      line('M0 -17V17M-15 -8L15 8M-15 8L15 -8', lemon, 3),
    { x: 58, y: 46 },
  ) +
  parsley(96, 40, 1, -14);

const cola = glass(
  '#4A2113',
  ice(84, 74, 14) +
    ice(116, 84, -20) +
    strewn(14, 100, 130, 42, (x, y) => dot(x, y, 2.8, '#8A5237')),
  straw('#E91D34'),
);

/**
 * The second large shape repeats the lower outline of the bottle from y 84, so the water fills it
 * to the wall. Both paths have to change together.
 */
const water =
  box(84, 8, 32, 20, 5, '#0678A6') +
  fill(
    'M86 28H114V42C114 52 136 56 136 76V178C136 187 130 192 122 192H78C70 192 64 187 64 178V76C64 56 86 52 86 42Z',
    '#BFE6F8',
  ) +
  fill('M64 84H136V178C136 187 130 192 122 192H78C70 192 64 187 64 178Z', '#7CCBF0') +
  box(64, 98, 72, 50, 0, '#08ADEF') +
  fill('M100 106C108 118 113 124 113 131A13 13 0 0 1 87 131C87 124 92 118 100 106Z', white) +
  line('M74 66V90', white, 5, 'stroke-opacity="0.8"');

/**
 * Comes first in tea and turkishCoffee so that the glass or cup stands on it.
 */
const saucer =
  oval(100, 176, 80, 14, china) + oval(100, 172, 78, 12, white) + oval(100, 172, 46, 6, '#EEF1F4');

const tea =
  saucer +
  fill(
    'M62 30H138C138 56 124 72 124 96C124 118 136 124 136 146C136 162 124 170 110 170H90C76 170 64 162 64 146C64 124 76 118 76 96C76 72 62 56 62 30Z',
    '#EAF3F8',
  ) +
  fill(
    'M68 46H132C128 64 118 76 118 96C118 120 129 126 129 146C129 158 120 164 110 164H90C80 164 71 158 71 146C71 126 82 120 82 96C82 76 72 64 68 46Z',
    '#C4381F',
  ) +
  line('M78 56C82 68 90 80 90 98C90 118 80 128 80 144', '#F08A66', 5) +
  line('M84 22C78 14 90 10 84 0M112 22C106 14 118 10 112 0', '#C9D0D6', 5);

const turkishCoffee =
  saucer +
  line('M140 96C168 90 168 134 136 136', '#B92238', 12) +
  fill('M52 76H148C148 124 138 166 112 166H88C62 166 52 124 52 76Z', '#D8334A') +
  fill('M124 76H148C148 124 138 166 112 166H104C118 150 124 116 124 76Z', '#B92238') +
  line('M59 106H141M62 118H138', '#FFD6DB', 4) +
  oval(100, 76, 48, 13, '#FFE9EC') +
  oval(100, 77, 41, 9.5, '#4A2A18') +
  oval(92, 76, 20, 4.5, '#8B5A38') +
  line('M86 52C78 42 94 36 86 24M112 52C104 42 120 36 112 24', '#B8C0C8', 5);

const fishPlate = onPlate(
  group(
    fill('M-70 0C-48 -30 6 -34 40 0C6 34 -48 30 -70 0Z', '#7FA6BD') +
      fill('M34 0L66 -24C60 -8 60 8 66 24Z', '#5E88A1') +
      fill('M-66 6C-40 26 4 26 34 4C4 34 -48 30 -66 6Z', '#D9E6EE') +
      line('M-24 -14C-18 -4 -18 6 -24 15M-2 -16C4 -5 4 6 -2 16', '#5E88A1', 3.5) +
      dot(-50, -5, 5, white) +
      dot(-50, -5, 2.6, '#2F2F36'),
    { x: 100, y: 92, rotate: -14 },
  ) +
    lemonWedge(70, 136, 1.1, -12) +
    parsley(126, 132, 1.2, 18) +
    parsley(144, 126, 1, 40) +
    tomatoSlice(108, 144, 12),
);

const chickenSalad = emoji('green-salad', 10, 20, 168) + emoji('poultry-leg', 88, 0, 92);

/** A meal of three parts: the dish in front, fries and a drink behind it. */
const menu = (main: string, drink: string) =>
  group(emoji('french-fries', 0, 0, 100), { x: 6, y: 18 }) +
  group(drink, { x: 102, y: 4, scale: 0.56 }) +
  group(main, { x: 34, y: 74, scale: 0.66 });

/**
 * A constant of its own because the burger menu uses it again. There it is scaled to 0.66 and
 * moved down by 74, so its 50 to 176 becomes about 107 to 190.
 */
const hamburger = burger(['patty']);

/**
 * Each value is a piece of markup for the 200 square, put together while the module loads. Any
 * string is accepted as a key when reading, so a mistyped name is not caught by its type and gives
 * undefined.
 */
export const dishes: Record<string, string> = {
  hamburger,
  cheeseburger: burger(['patty', 'cheese']),
  'double-burger': burger(['patty', 'cheese', 'patty', 'cheese']),
  'chicken-burger': burger(['chicken', 'cheese']),
  'hot-dog': whole('hot-dog'),
  'club-sandwich': whole('sandwich'),
  'pizza-margherita': margherita,
  'pizza-mixed': mixedPizza,
  'pizza-slice': whole('pizza'),
  spaghetti: whole('spaghetti'),
  'doner-plate': donerPlate,
  'doner-wrap': whole('stuffed-flatbread'),
  durum: whole('burrito'),
  iskender,
  lahmacun,
  'pide-cheese': cheesePide,
  'pide-minced-meat': mincedPide,
  'kofte-plate': meatballPlate,
  'kofte-bread': meatballBread,
  'chicken-wings':
    emoji('poultry-leg', 6, 4, 108) +
    emoji('poultry-leg', 88, 26, 108, { flip: true }) +
    emoji('poultry-leg', 40, 84, 112),
  'fried-chicken': whole('poultry-leg'),
  'fish-plate': fishPlate,
  'fried-shrimp': whole('fried-shrimp'),
  'noodle-box': whole('takeout-box'),
  'noodle-bowl': whole('steaming-bowl'),
  sushi:
    box(2, 40, 196, 128, 18, '#5B4640') +
    box(10, 46, 180, 108, 14, '#75594F') +
    emoji('sushi', 14, 42, 92) +
    emoji('sushi', 94, 66, 92),
  dumplings:
    emoji('dumpling', 4, 8, 108) + emoji('dumpling', 90, 30, 104) + emoji('dumpling', 44, 86, 112),
  'green-salad': whole('green-salad'),
  'chicken-salad': chickenSalad,
  'lentil-soup': lentilSoup,
  'french-fries': whole('french-fries'),
  'onion-rings': onionRings,
  rice: whole('cooked-rice'),
  'breakfast-plate': breakfast,
  menemen,
  simit,
  pancakes: whole('pancakes'),
  croissant: whole('croissant'),
  baklava,
  kunefe,
  'rice-pudding': ricePudding,
  'ice-cream': whole('ice-cream'),
  cheesecake: whole('shortcake'),
  cookie: whole('cookie'),
  doughnut: whole('doughnut'),
  ayran,
  cola,
  'orange-soda': orangeSoda,
  water,
  lemonade,
  'turkish-tea': tea,
  'turkish-coffee': turkishCoffee,
  latte: whole('hot-beverage'),
  'burger-menu': menu(hamburger, cola),
  'doner-menu': menu(emoji('stuffed-flatbread', 10, 10, 180), ayran),
  'kofte-menu': menu(meatballBread, ayran),
  'pizza-menu': menu(mixedPizza, cola),
  'chicken-menu': menu(emoji('poultry-leg', 18, 6, 176), orangeSoda),
};
