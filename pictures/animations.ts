// The app's vector animations. All of them loop: the last frame leads back to the first.
import { circle, filled, type Layer, lottie, stroked } from './lottie';
import { pinShape, smileShape } from './marks';
import { amber, blue, blueDark, jet, leaf, red, redDark, redDeep, white } from './palette';
import { save } from './render';
import { part } from './svg';

const disc = (x: number, y: number, r: number, color: string, opacity?: number) =>
  filled(circle(x, y, r), color, opacity);

/** A box with round corners. */
const rounded = (x: number, y: number, width: number, height: number, r: number) => {
  const [right, bottom, k] = [x + width, y + height, r * 0.4477];
  return (
    `M${x + r} ${y}H${right - r}C${right - k} ${y} ${right} ${y + k} ${right} ${y + r}` +
    `V${bottom - r}C${right} ${bottom - k} ${right - k} ${bottom} ${right - r} ${bottom}` +
    `H${x + r}C${x + k} ${bottom} ${x} ${bottom - k} ${x} ${bottom - r}` +
    `V${y + r}C${x} ${y + k} ${x + k} ${y} ${x + r} ${y}Z`
  );
};

/** The solid form of a glyph as path data. */
const glyphPath = (name: string) =>
  [...part('solar', `${name}-bold`).body.matchAll(/ d="([^"]+)"/g)].map(([, d]) => d).join('');

/** The app's pin hops; it stretches on the way up and gives way when it lands. */
const hop = (height: number, start: number): Pick<Layer, 'shift' | 'scale'> => ({
  shift: [
    [0, [0, 0]],
    [start, [0, 0]],
    [start + 22, [0, -height]],
    [start + 42, [0, 0]],
  ],
  scale: [
    [0, [100, 100]],
    [start - 8, [100, 100]],
    [start, [108, 90]],
    [start + 12, [95, 106]],
    [start + 22, [100, 100]],
    [start + 36, [96, 104]],
    [start + 44, [110, 88]],
    [start + 54, [97, 103]],
    [start + 62, [100, 100]],
  ],
});

const splashLogo = lottie('splash_logo', 300, 300, 110, [
  {
    shapes: [stroked(smileShape, red, 13.5), filled(pinShape, white)],
    pivot: [50, 126],
    at: [150, 226],
    zoom: 1.3,
    ...hop(40, 18),
  },
  {
    shapes: [stroked(circle(0, 0, 60), white, 5)],
    at: [150, 230],
    scale: [
      [0, [20, 5]],
      [58, [20, 5]],
      [100, [190, 48]],
    ],
    fade: [
      [0, [0]],
      [58, [0]],
      [62, [80]],
      [100, [0]],
    ],
  },
  {
    shapes: [disc(0, 0, 34, redDeep, 55)],
    at: [150, 230],
    scale: [
      [0, [100, 22]],
      [18, [100, 22]],
      [40, [62, 13]],
      [60, [108, 23]],
      [80, [100, 22]],
    ],
  },
]);

const veilLogo = lottie('logo', 100, 174, 72, [
  {
    shapes: [stroked(smileShape, white, 13.5), filled(pinShape, red)],
    pivot: [50, 126],
    at: [50, 158],
    zoom: 0.86,
    ...hop(38, 8),
  },
  {
    shapes: [disc(0, 0, 26, jet, 25)],
    at: [50, 161],
    scale: [
      [0, [100, 24]],
      [8, [104, 24]],
      [30, [55, 13]],
      [50, [108, 25]],
      [70, [100, 24]],
    ],
  },
]);

const chevron = (x: number, start: number): Layer => ({
  shapes: [stroked('M0 0L9 10L0 20', white, 5)],
  at: [x, 30],
  fade: [
    [0, [35]],
    [start, [35]],
    [start + 14, [100]],
    [start + 34, [35]],
  ],
});

const pickUpBadge = lottie('pick_up_badge', 200, 80, 80, [
  {
    shapes: [
      stroked('M22 31C22 38 26 42 32 42C38 42 42 38 42 31', blue, 5),
      filled(
        'M10 18H54C57 18 59 20 59 23L62 52C62 57 59 60 54 60H10C5 60 2 57 2 52L5 23C5 20 7 18 10 18Z',
        white,
      ),
      stroked('M20 20V12C20 5 25 1 32 1C39 1 44 5 44 12V20', white, 5),
    ],
    pivot: [32, 60],
    at: [56, 70],
    turn: [
      [0, [0]],
      [10, [-8]],
      [24, [8]],
      [38, [-4]],
      [50, [0]],
    ],
  },
  chevron(110, 6),
  chevron(132, 18),
  chevron(154, 30),
  { shapes: [filled(rounded(0, 0, 200, 80, 40), blue)] },
]);

/** What the order's pictures of one channel are coloured in. */
interface Tone {
  main: string;
  dark: string;
}

const delivery: Tone = { main: red, dark: redDark };
const pickUp: Tone = { main: blue, dark: blueDark };

const appears = (start: number, end: number): Layer['scale'] => [
  [0, [0, 0]],
  [start, [0, 0]],
  [start + 12, [116, 116]],
  [start + 20, [100, 100]],
  [end, [100, 100]],
  [end + 10, [0, 0]],
];

/** The order slip is written line by line, then ticked. */
const received = (name: string, { main }: Tone) => {
  const written = (d: string, start: number) =>
    stroked(d, white, 9, {
      to: [
        [0, [0]],
        [start, [0]],
        [start + 16, [100]],
        [118, [100]],
        [130, [0]],
      ],
    });
  return lottie(name, 176, 176, 140, [
    {
      shapes: [
        stroked('M-13 1L-4 10L14 -9', white, 8, {
          to: [
            [0, [0]],
            [60, [0]],
            [76, [100]],
          ],
        }),
        disc(0, 0, 28, leaf),
        disc(0, 0, 34, white),
      ],
      at: [128, 126],
      scale: appears(50, 118),
    },
    {
      shapes: [
        written('M58 56H118', 4),
        written('M58 82H104', 16),
        written('M58 108H88', 28),
        filled(
          'M46 18H130Q142 18 142 30V152L126 142L110 154L88 142L66 154L50 142L34 152V30Q34 18 46 18Z',
          main,
        ),
      ],
      pivot: [88, 154],
      scale: [
        [0, [100, 100]],
        [54, [100, 100]],
        [62, [103, 96]],
        [74, [100, 100]],
      ],
    },
  ]);
};

const steam = (x: number, start: number, { main }: Tone): Layer => ({
  shapes: [stroked(`M${x} 46C${x - 9} 36 ${x + 9} 28 ${x} 16`, main, 8)],
  shift: [
    [start, [0, 12]],
    [start + 44, [0, -8]],
  ],
  fade: [
    [start, [0]],
    [start + 16, [90]],
    [start + 44, [0]],
  ],
});

/** A pot boils: its lid rattles and steam rises. */
const gettingReady = (name: string, tone: Tone) =>
  lottie(name, 176, 176, 120, [
    steam(62, 0, tone),
    steam(88, 30, tone),
    steam(114, 60, tone),
    {
      shapes: [
        disc(88, 60, 8, tone.dark),
        filled('M36 80C38 68 60 64 88 64C116 64 138 68 140 80Z', tone.dark),
      ],
      pivot: [88, 80],
      shift: [
        [0, [0, 0]],
        [8, [0, -7]],
        [16, [0, 0]],
        [30, [0, 0]],
        [38, [0, -7]],
        [46, [0, 0]],
        [60, [0, 0]],
        [68, [0, -7]],
        [76, [0, 0]],
        [90, [0, 0]],
        [98, [0, -7]],
        [106, [0, 0]],
      ],
      turn: [
        [0, [0]],
        [8, [-4]],
        [16, [0]],
        [30, [0]],
        [38, [4]],
        [46, [0]],
        [60, [0]],
        [68, [-4]],
        [76, [0]],
        [90, [0]],
        [98, [4]],
        [106, [0]],
      ],
    },
    {
      shapes: [
        stroked('M56 102V122', white, 8),
        filled('M34 86H142V128Q142 154 116 154H60Q34 154 34 128Z', tone.main),
        stroked('M34 104H20M142 104H156', tone.dark, 11),
      ],
    },
  ]);

const gust = (y: number, length: number, start: number): Layer => ({
  shapes: [
    stroked(`M${8 + length} ${y}H8`, amber, 8, {
      from: [
        [0, [0]],
        [start + 14, [0]],
        [start + 32, [100]],
      ],
      to: [
        [0, [0]],
        [start, [0]],
        [start + 20, [100]],
      ],
    }),
  ],
});

const onTheWay = lottie('delivery_on_the_way', 176, 176, 80, [
  {
    shapes: [filled(glyphPath('scooter'), red)],
    pivot: [12, 19.75],
    at: [96, 138],
    zoom: 6.1,
    shift: [
      [0, [0, 0]],
      [10, [2, -5]],
      [20, [0, 0]],
      [40, [-2, 0]],
      [50, [1, -4]],
      [60, [0, 0]],
      [80, [0, 0]],
    ],
    turn: [
      [0, [0]],
      [10, [-3]],
      [20, [0]],
      [40, [0]],
      [50, [-2]],
      [60, [0]],
    ],
  },
  gust(62, 40, 0),
  gust(86, 26, 22),
  gust(40, 24, 40),
  {
    shapes: [stroked('M14 146H162', jet, 7)],
  },
]);

/** The pin lands on the door step and rings spread. */
const atTheAddress = lottie('delivery_at_the_address', 176, 176, 100, [
  {
    shapes: [disc(50, 49, 19, white), filled(pinShape, red)],
    pivot: [50, 126],
    at: [88, 92],
    zoom: 0.62,
    ...hop(14, 16),
  },
  {
    shapes: [
      filled('M74 156V128Q74 116 88 116Q102 116 102 128V156Z', white),
      filled(
        'M88 62L146 100Q150 103 150 108V146Q150 156 140 156H36Q26 156 26 146V108Q26 103 30 100Z',
        jet,
      ),
    ],
  },
  {
    shapes: [stroked(circle(0, 0, 50), red, 6)],
    at: [88, 90],
    scale: [
      [0, [40, 16]],
      [56, [40, 16]],
      [90, [165, 66]],
    ],
    fade: [
      [0, [0]],
      [56, [0]],
      [60, [70]],
      [90, [0]],
    ],
  },
]);

const animations: Record<string, string> = {
  splash_logo: splashLogo,
  logo: veilLogo,
  pick_up_badge: pickUpBadge,
  delivery_received: received('delivery_received', delivery),
  delivery_getting_ready: gettingReady('delivery_getting_ready', delivery),
  delivery_on_the_way: onTheWay,
  delivery_at_the_address: atTheAddress,
  pick_up_received: received('pick_up_received', pickUp),
  pick_up_getting_ready: gettingReady('pick_up_getting_ready', pickUp),
};

export async function drawAnimations() {
  for (const [name, content] of Object.entries(animations)) {
    await save(`src/assets/animations/${name}.json`, content);
  }
}
