// The icon map's pictures. A glyph is a line drawing of one weight in a 24 by 24 square; its filled form
// is the solid drawing of the same set. Screens tint glyphs, so they are single-colour on a clear ground.
import { disc, festive, lively, size as ground } from './backdrops';
import { appMark, circledMark, pinShape, walletMark, walletMarkOutline } from './marks';
import { blue, jet, leaf, orange, pine, red, rose, roseDark, sky, skyDark, white } from './palette';
import { forkAndKnife, pins } from './pins';
import { saveDensities } from './render';
import {
  box,
  clipped,
  dot,
  emoji,
  fill,
  glyph,
  group,
  line,
  part,
  place,
  punched,
  svg,
  text,
} from './svg';

/**
 * What an entry of the icon map has to give. The content uses the coordinates of its own width and
 * height; drawIcons passes all three to svg to make the finished picture.
 */
interface Drawing {
  content: string;
  width: number;
  height: number;
  /** The width at which some screen draws it, where that is larger than its own. */
  sharpAt?: number;
}

/**
 * solar uses all three settings, while own reads the size alone: a colour or sharpAt given to own
 * changes nothing, as its shapes carry their colours themselves.
 */
interface Look {
  size?: number;
  sharpAt?: number;
  color?: string;
}

/**
 * The defaults build on each other from left to right: with just a width the picture is square and
 * sharp at that width, so a width of 18 means 18 by 18 with sharpAt 18.
 */
const drawn = (content: string, width = 24, height = width, sharpAt = width): Drawing => ({
  content,
  width,
  height,
  sharpAt,
});

/**
 * sharpAt falls back to size, and the two can differ: alsoLarge leaves an icon 24 wide but sharp
 * at 48, while popup makes it 48 wide and therefore sharp at 48 too. Without any options the empty
 * default gives a glyph 24 wide in jet.
 */
function solar(name: string, { size = 24, sharpAt = size, color = jet }: Look = {}) {
  return drawn(glyph(name, 0, 0, size, color), size, size, sharpAt);
}
/**
 * The set tells its two forms apart by the ending, so outline('bell') asks for bell-linear and
 * solid('bell') for bell-bold. Callers leave the ending out.
 */
const outline = (name: string, options?: Look) => solar(`${name}-linear`, options);
const solid = (name: string, options?: Look) => solar(`${name}-bold`, options);

// Empty pages and results draw these icons at 39 to 56 points, other places at 24.
const alsoLarge = { sharpAt: 48 };
const popup = { size: 48 };
/**
 * own turns this into a scale of 16 / 24, about 0.67, which thins its strokes as well: a line of
 * 2.5 in list_view comes out near 1.7.
 */
const inBadge = { size: 16 };

/** A glyph of our own, drawn for 24 by 24 like those of the set. */
const own = (content: string, { size = 24 }: Look = {}) =>
  drawn(group(content, { scale: size / 24 }), size);

/**
 * The glyph is laid from -12 to 12 so that it turns about its own middle. The group then moves
 * that middle to 14.7 9.3, which is 2.7 to the right of the square's centre and 2.7 above it.
 */
const turned = (name: string) =>
  own(group(glyph(name, -12, -12, 24, jet), { x: 14.7, y: 9.3, rotate: 45, scale: 0.95 }));

/** A company's free logo, fitted into a square. */
function logo(name: string, inset = 1) {
  const size = 24;
  const { width, height } = part('logos', name);
  // The longer side fills the square less its insets, and the shorter one is centred. A logo of
  // 200 by 100 with inset 1 gets 22 / 200 = 0.11, so it shows 22 by 11 and starts at 1 across and
  // 6.5 down.
  const scale = (size - 2 * inset) / Math.max(width, height);
  const shown = width * scale;
  return drawn(
    place('logos', name, (size - shown) / 2, (size - height * scale) / 2, shown, {
      color: '#000000',
    }),
    size,
    size,
    40,
  );
}

/**
 * The box that cuts the logo has the same place and width as the logo itself, so its radius of 3
 * is what rounds the corners.
 */
const roundedAmex = () =>
  drawn(clipped(place('logos', 'amex', 2, 2, 20), box(2, 2, 20, 20, 3, white)), 24, 24, 40);

/**
 * The second centre is 1.25 r to the right, so the discs cross halfway, at 0.625 r, and at the
 * square root of 1 - 0.625 squared, about 0.78 r, above and below. The two arcs between those
 * points fill the overlap. With x 7.7 and r 6.9 the middle comes to 12.01, the centre of a square
 * of 24.
 */
const mastercardRings = (x: number, y: number, r: number) =>
  dot(x, y, r, '#EB001B') +
  dot(x + 1.25 * r, y, r, '#F79E1B') +
  fill(
    `M${x + 0.625 * r} ${y - 0.78 * r}A${r} ${r} 0 0 1 ${x + 0.625 * r} ${y + 0.78 * r}A${r} ${r} 0 0 1 ${x + 0.625 * r} ${y - 0.78 * r}Z`,
    '#FF5F00',
  );

const dinersDisc = () => {
  // The logo's first two shapes are its sign; the lettering follows.
  const signAlone = part('logos', 'dinersclub').body.split('/>').slice(0, 2).join('/>');
  // Joining restores the ending between the two shapes but not the one after the second, so that
  // is added here. This relies on both shapes being elements that close themselves, at the very
  // start of the logo's markup.
  return drawn(group(`${signAlone}/>`, { x: 0.8, y: 2.9, scale: 22 / 169 }), 24, 24, 40);
};

/**
 * The orange shape repeats the card's right edge and lower right corner, ending at 23.5 and 19.5
 * with the same radius of 2.5, so it must follow if the card's box changes.
 */
const discoverCard = () =>
  drawn(
    box(0.5, 4.5, 23, 15, 2.5, '#231F20') +
      fill('M23.5 12.5V17A2.5 2.5 0 0 1 21 19.5H8C14.5 18.5 20 16 23.5 12.5Z', orange) +
      text('DISCOVER', 12, 11.1, 3.7, white, { weight: 800 }),
    24,
    24,
    40,
  );

/** A plain word mark in two short lines, cut out of a tile. */
const wordTile = (first: string, second: string, color: string) =>
  drawn(
    punched(
      box(0, 0, 24, 24, 5.5, color),
      text(first, 12, 11.1, 7, white, { weight: 800, spacing: -0.2 }) +
        text(second, 12, 18.5, 7, white, { weight: 800, spacing: -0.2 }),
      24,
      24,
    ),
    24,
    24,
    40,
  );

/**
 * Here the letters are painted in white, not cut out as in wordTile. Their size is fixed and the
 * word is not measured, so for a word longer than metropol check that it still fits the width of
 * 160.
 */
const wordPanel = (word: string, color: string) =>
  drawn(
    box(0, 0, 160, 64, 14, color) + text(word, 80, 41.5, 28, white, { weight: 800, spacing: -0.6 }),
    160,
    64,
  );

/** A large sign on a soft ground with a small badge, for pages that have nothing to show. */
const emptyScene = (name: string, badge: string) =>
  drawn(
    lively(rose) +
      glyph(`${name}-linear`, 33, 32, 52, red) +
      dot(82, 80, 15, rose) +
      dot(82, 80, 12, red) +
      line(badge, white, 2.5),
    ground,
  );
/**
 * Both badges are centred on 82 80, like the two discs in emptyScene that they are drawn on;
 * moving the discs means moving these paths as well.
 */
const plusBadge = 'M82 75V85M77 80H87';
const crossBadge = 'M78.5 76.5L85.5 83.5M85.5 76.5L78.5 83.5';

/**
 * Drawn once for 96 and scaled, so a size of 72 gives 0.75 with the same proportions. The map's
 * three folds come first, then the lines across them, and the pin last so that it stands on the
 * map.
 */
const permission = (size: number, tone: string, soft: string, softDark: string) =>
  drawn(
    group(
      dot(48, 48, 47, soft) +
        fill('M18 46L38 39V75L18 82Z', white) +
        fill('M38 39L58 46V82L38 75Z', softDark) +
        fill('M58 46L78 39V75L58 82Z', white) +
        line('M24 66C30 60 33 64 38 60M58 70C64 66 68 68 73 60', softDark, 2.5) +
        group(fill(pinShape, tone) + dot(50, 49, 19, white), {
          x: 27,
          y: 12,
          scale: 0.42,
        }),
      { scale: size / 96 },
    ),
    size,
  );

const scanFrame = () => {
  // The upper left corner. Its line runs 3 from the edge and is 6 wide, so it just touches the
  // edge without being cut. The turns about 140 140, the middle of the 280 square, make the other
  // three.
  const corner = 'M3 44V27C3 13.7 13.7 3 27 3H44';
  return drawn(
    [0, 90, 180, 270]
      .map((turn) => `<g transform="rotate(${turn} 140 140)">${line(corner, white, 6)}</g>`)
      .join(''),
    280,
  );
};

/**
 * The key is the icon's name and, unless fileNames says otherwise, its file name. All entries are
 * built while this module loads, which happens for every run of draw, even one asked for another
 * group; saving waits for drawIcons. Some keys share one drawing, such as bin and trash, and each
 * still gets a file name of its own.
 */
const icons: Record<string, Drawing> = {
  add: outline('add'),
  add_circle: outline('add-circle'),
  address_marker: pins.address_marker,
  alt_arrow_down: outline('alt-arrow-down'),
  alt_arrow_left: outline('alt-arrow-left'),
  alt_arrow_right: outline('alt-arrow-right'),
  alt_arrow_right_20: outline('alt-arrow-right', { size: 20 }),
  amex: roundedAmex(),
  apple: logo('apple', 1.5),
  away: outline('buildings-2'),
  bell: solid('bell'),
  bell_outline: outline('bell'),
  big_info_circle: outline('info-circle', popup),
  bill_list: outline('bill-list', alsoLarge),
  bill_list_filled: solid('bill-list'),
  bin: outline('trash-bin-minimalistic'),
  calendar: outline('calendar'),
  card: outline('card'),
  card_radio_waves: drawn(
    line(
      'M3.5 8.5C5 10.5 5 13.5 3.5 15.5M7.5 6C10 9.5 10 14.5 7.5 18M11.5 3.5C15 8.5 15 15.5 11.5 20.5',
      jet,
      1.9,
    ),
    19,
    24,
  ),
  card_transfer: outline('card-transfer'),
  card_view: own(box(4, 3.5, 16, 7.25, 2.25, jet) + box(4, 13.25, 16, 7.25, 2.25, jet), inBadge),
  caret_down: own(
    fill(
      'M7.6 9.5H16.4C17.3 9.5 17.7 10.55 17.1 11.2L12.75 15.75C12.35 16.2 11.65 16.2 11.25 15.75L6.9 11.2C6.3 10.55 6.7 9.5 7.6 9.5Z',
      jet,
    ),
  ),
  cart_5: outline('cart-5', alsoLarge),
  cart_5_filled: solid('cart-5'),
  chat_line: outline('chat-round-line'),
  check: own(line('M4.5 12.75L9.5 17.75L19.5 6.75', jet, 1.75)),
  check_bold: own(line('M4.5 12.75L9.5 17.75L19.5 6.75', jet, 3.25)),
  check_circle: outline('check-circle', alsoLarge),
  check_round: outline('check-circle', { sharpAt: 56 }),
  chevron_down: own(line('M5 9L12 15.5L19 9', jet, 2)),
  chevron_up: own(line('M5 15.5L12 9L19 15.5', jet, 2)),
  clear: own(line('M5.5 5.5L18.5 18.5M18.5 5.5L5.5 18.5', jet, 1.75)),
  clock_circle: outline('clock-circle', inBadge),
  clock_circle2: outline('clock-circle', popup),
  close_chips: own(line('M7 7L17 17M17 7L7 17', jet, 1.75)),
  close_circle: outline('close-circle', alsoLarge),
  close_square: outline('close-square', alsoLarge),
  code_scan: outline('code-scan'),
  confetti: outline('confetti-minimalistic'),
  copy: outline('copy'),
  copy_filled: solid('copy'),
  courier_marker: pins.courier_marker,
  danger_circle: outline('danger-circle', { ...alsoLarge, color: red }),
  danger_warning: outline('danger-triangle', { ...popup, color: red }),
  delete: outline('trash-bin-trash'),
  dialog: outline('dialog'),
  dialog_fill: solid('dialog'),
  diners_club: dinersDisc(),
  discover: discoverCard(),
  diskette: outline('diskette'),
  eatAndWinCheck: drawn(
    dot(9, 9, 9, white) +
      dot(9, 9, 7.75, pine) +
      line('M5.75 9.4L8.1 11.75L12.5 6.75', white, 1.75),
    18,
  ),
  edenred: wordTile('eden', 'red', red),
  edenred_big: wordPanel('edenred', red),
  edit: outline('pen-2'),
  email: outline('letter-opened', popup),
  empty_campaign: outline('gift', popup),
  empty_coupon: outline('ticket-sale', popup),
  empty_creditcard: emptyScene('card-2', plusBadge),
  exclamation: outline('danger-circle'),
  facebook: logo('facebook'),
  filter: outline('tuning-2'),
  food: outline('bag-smile'),
  food_card: own(
    line(
      'M2.75 9C2.75 6.2 4.45 4.5 7.25 4.5H16.75C19.55 4.5 21.25 6.2 21.25 9V15C21.25 17.8 19.55 19.5 16.75 19.5H7.25C4.45 19.5 2.75 17.8 2.75 15Z',
      jet,
      1.5,
    ) +
      group(forkAndKnife(jet, 2.4), { x: 5.9, y: 6.6, scale: 0.45 }) +
      line('M15.5 12H17.75M15.5 15.25H17.75', jet, 1.5),
  ),
  futures_restaurants: pins.futures_restaurants,
  game_pad: outline('gamepad'),
  google: logo('google-icon', 1.5),
  happy_face: outline('smile-circle'),
  header_icon_bg: drawn(lively(rose), ground),
  heart: solid('heart'),
  heart_outline: outline('heart'),
  home: outline('home-2'),
  home_angle: outline('home-angle'),
  home_empty: outline('home-angle', popup),
  home_filled: solid('home-angle'),
  house: outline('home-smile'),
  icon_bg: drawn(disc(rose), ground),
  info_circle: outline('info-circle', alsoLarge),
  invoice_file: outline('document-text'),
  ion_gift_filled: solid('gift'),
  ion_gift_outline: outline('gift'),
  job: outline('case-minimalistic'),
  letter: outline('letter'),
  list_view: own(
    line('M9.5 5.75H20M9.5 12H20M9.5 18.25H20', jet, 2.5) +
      [5.75, 12, 18.25].map((y) => dot(4.75, y, 1.6, jet)).join(''),
    inBadge,
  ),
  live_support: outline('headphones-round-sound'),
  location: outline('map-point', alsoLarge),
  location_icon: outline('map-point-remove', popup),
  location_permission: permission(72, red, rose, roseDark),
  location_permission_blue: permission(72, blue, sky, skyDark),
  location_permission_blue_medium: permission(96, blue, sky, skyDark),
  location_permission_medium: permission(96, red, rose, roseDark),
  lock: outline('lock-keyhole-minimalistic'),
  logo: drawn(group(appMark(), { x: 0.3, scale: 32 / 126 }), 26, 32, 52),
  logo_circled: drawn(group(circledMark(), { scale: 0.24 }), 24, 24, 40),
  map_empty: turned('map-arrow-up-linear'),
  map_fill: turned('map-arrow-up-bold'),
  map_pin: pins.map_pin,
  map_point: outline('map-point'),
  map_point_wave: outline('map-point-wave'),
  markerIcon: pins.markerIcon,
  mastercard: drawn(mastercardRings(7.7, 12, 6.9), 24, 24, 40),
  masterpass_logo: drawn(
    mastercardRings(13, 14, 11) +
      text('masterpass', 46, 20.5, 19, jet, { anchor: 'start', spacing: -0.5 }),
    156,
    28,
  ),
  meal: own(forkAndKnife(jet, 1.5)),
  menu_dots: outline('menu-dots'),
  metropol: wordTile('metro', 'pol', '#1A73E8'),
  metropol_big: wordPanel('metropol', '#1A73E8'),
  minus_circle: outline('minus-circle'),
  minus_filled: solid('minus-circle'),
  money: outline('banknote-2'),
  morvanta: drawn(group(appMark(), { x: 3.5, y: 1.3, scale: 0.17 }), 24),
  multinet: wordTile('multi', 'net', orange),
  no_result: outline('magnifier-close', popup),
  note: outline('notes'),
  notification: outline('bell', alsoLarge),
  on_the_way: outline('scooter'),
  orders_qr: outline('qr-code', { size: 32, color: blue }),
  payment_empty: emptyScene('card', plusBadge),
  paymentOnDelivery: outline('hand-money'),
  pen: outline('pen'),
  phone_empty: emptyScene('smartphone-2', crossBadge),
  pin: outline('map-point'),
  plus_filled: solid('add-circle'),
  promotional_restaurant: pins.promotional_restaurant,
  qr: outline('qr-code', inBadge),
  qr_generate: outline('qr-code'),
  qr_generate_home: outline('qr-code', { size: 32, color: red }),
  // The wallet's switch shows these two beside "generate" (a code) and "scan" (a scanner's frame).
  qr_generate_small: outline('scanner'),
  qr_pay: outline('code-scan'),
  qr_scanner: outline('qr-code'),
  question_mark: outline('question-circle'),
  radio_check: solid('check-circle'),
  radio_off: own(
    `<circle cx="12" cy="12" r="9.25" fill="none" stroke="${jet}" stroke-width="1.5"/>`,
  ),
  refresh: outline('refresh'),
  restart_red: outline('restart', { color: red }),
  restaurant_closed: pins.restaurant_closed,
  restaurant_is_open: pins.restaurant_is_open,
  restaurant_marker: pins.restaurant_marker,
  round_alt_arrow_right: outline('round-alt-arrow-right'),
  round_check_fill: solid('check-circle'),
  sad_emoji: drawn(emoji('pensive-face', 0, 0, 20), 20),
  sad_face: outline('sad-circle'),
  scan: scanFrame(),
  scan_denied: emptyScene('code-scan', crossBadge),
  scooter_fill_icon: solid('scooter'),
  scoring: solid('star', inBadge),
  search: outline('magnifier'),
  search2: outline('magnifier', popup),
  selected_futures_restaurant: pins.selected_futures_restaurant,
  selected_promotional_restaurant: pins.selected_promotional_restaurant,
  selected_restaurant: pins.selected_restaurant,
  send_alt_filled: own(
    fill(
      'M19.9 2.2L3.6 7.3C1.7 7.9 1.5 10.4 3.2 11.3L8.5 14L14.1 8.9C14.8 8.3 15.7 9.2 15.1 9.9L10 15.5L12.7 20.8C13.6 22.5 16.1 22.3 16.7 20.4L21.8 4.1C22.2 2.9 21.1 1.8 19.9 2.2Z',
      jet,
    ),
  ),
  service: drawn(
    group(lively(rose), { scale: 160 / ground }) + emoji('hammer-and-wrench', 44, 44, 72),
    160,
  ),
  setting: outline('settings', alsoLarge),
  settings: outline('settings'),
  share: outline('share'),
  shield_warning: outline('shield-warning'),
  shopping: outline('bag-3'),
  small_info_circle: outline('info-circle', inBadge),
  sodexo: wordTile('sode', 'xo', '#0F6924'),
  sort: outline('sort-horizontal'),
  sss_circle: outline('question-circle'),
  star: outline('star'),
  star_filled: solid('star'),
  stars: outline('stars'),
  store: outline('shop', alsoLarge),
  success: outline('check-circle', { color: leaf }),
  success_bg: drawn(festive(), ground),
  sun_fog: outline('sun-fog'),
  sunrise: outline('sunrise', popup),
  ticket: outline('ticket-sale', { size: 18 }),
  ticket_bold: solid('ticket-sale', { size: 18 }),
  ticket_menu: outline('ticket'),
  time: outline('stopwatch'),
  trash: outline('trash-bin-minimalistic'),
  ufo: outline('ufo-2', popup),
  union_pay: logo('unionpay', 0.5),
  user_circle: outline('user-circle'),
  user_plus: outline('user-plus-rounded'),
  user_rounded: outline('user-rounded'),
  verified_check: outline('verified-check'),
  veskopay: drawn(walletMark(), 24, 24, 32),
  veskopay_outline: drawn(walletMarkOutline(), 24),
  visa: logo('visa', 0.5),
  wallet: outline('wallet'),
  wallet_card: outline('card-2', alsoLarge),
  wallet_card_filled: solid('card-2'),
};

/** Icons whose file has another name than the icon. */
const fileNames: Record<string, string> = {
  map_empty: 'location_arrow',
  map_fill: 'location_arrow_fill',
  markerIcon: 'marker',
  away: 'other',
  empty_campaign: 'campaign_home',
  eatAndWinCheck: 'eat_and_win_check',
};

/**
 * Saves one icon after another and stops at the first that fails: the error passes on to draw,
 * which then runs no further group, while the icons before it have already been through.
 */
export async function drawIcons() {
  for (const [name, { content, width, height, sharpAt }] of Object.entries(icons)) {
    // A key missing from fileNames is used as it stands: bell goes to bell, but away goes to
    // other. Two entries ending in the same file name would be saved to the same path, so a new
    // name in fileNames must differ from the others in use. The height is given to svg alone; the
    // densities go by width and sharpAt.
    await saveDensities(
      `src/assets/icons/${fileNames[name] ?? name}`,
      svg(width, height, content),
      width,
      sharpAt,
    );
  }
}
