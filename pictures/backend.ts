// The pictures that the local back end serves. backend/pictures/README.md lists them.
import { dishes } from './foods';
import { appMark, appMarkOn, walletMark } from './marks';
import { amber, blue, blueDark, jet, red, redDark, rose, sky, white } from './palette';
import { forkAndKnife } from './pins';
import { savePng, saveWebp } from './render';
import { box, dot, emoji, fill, glyph, group, line, oval, svg, text } from './svg';
import { bag, codePattern, coin, gift, phone, sparkle } from './things';

const FOLDER = 'backend/pictures';

const food = (name: string) => {
  const drawing = dishes[name];
  if (!drawing) throw new Error(`There is no dish "${name}"`);
  return drawing;
};

/** Without a ground: the app shows it in frames of many shapes. */
const dishPicture = (drawing: string) =>
  svg(480, 480, group(drawing, { x: 30, y: 30, scale: 2.1 }));

interface Brand {
  /** The name in one or two lines. */
  name: readonly [string, string?];
  color: string;
  dark: string;
  sign: string;
  /** What the wide picture shows: the main dish in the middle, the others around it. */
  table: readonly [string, string, string, string, string];
}

const brands: Record<string, Brand> = {
  'tombul-burger': {
    name: ['Tombul', 'Burger'],
    color: '#F2A31B',
    dark: '#D98A0B',
    sign: 'hamburger',
    table: ['double-burger', 'french-fries', 'cola', 'onion-rings', 'chicken-burger'],
  },
  'tasova-pizza': {
    name: ['Taşova', 'Pizza'],
    color: '#2E8B57',
    dark: '#22734A',
    sign: 'pizza-slice',
    table: ['pizza-mixed', 'pizza-slice', 'cola', 'pizza-margherita', 'green-salad'],
  },
  donduren: {
    name: ['Döndüren'],
    color: '#B5482F',
    dark: '#983820',
    sign: 'doner-wrap',
    table: ['iskender', 'doner-wrap', 'ayran', 'doner-plate', 'durum'],
  },
  citirhan: {
    name: ['Çıtırhan'],
    color: '#E0632B',
    dark: '#C44F1B',
    sign: 'lahmacun',
    table: ['lahmacun', 'pide-cheese', 'ayran', 'pide-minced-meat', 'lentil-soup'],
  },
  'kozbasi-kofte': {
    name: ['Közbaşı', 'Köfte'],
    color: '#4B3A34',
    dark: '#372A25',
    sign: 'kofte-bread',
    table: ['kofte-plate', 'kofte-bread', 'ayran', 'lentil-soup', 'rice'],
  },
  'gidak-tavuk': {
    name: ['Gıdak', 'Tavuk'],
    color: '#F7C325',
    dark: '#E3AC0C',
    sign: 'fried-chicken',
    table: ['chicken-wings', 'french-fries', 'orange-soda', 'chicken-burger', 'fried-chicken'],
  },
  yesilce: {
    name: ['Yeşilce'],
    color: '#6DAA3C',
    dark: '#578F2A',
    sign: 'green-salad',
    table: ['green-salad', 'chicken-salad', 'lemonade', 'lentil-soup', 'water'],
  },
  serbetli: {
    name: ['Şerbetli'],
    color: '#8C4A9E',
    dark: '#743786',
    sign: 'baklava',
    table: ['kunefe', 'baklava', 'turkish-tea', 'rice-pudding', 'ice-cream'],
  },
  horozlu: {
    name: ['Horozlu', 'Kahvaltı'],
    color: '#3AA6B9',
    dark: '#28899B',
    sign: 'breakfast-plate',
    table: ['menemen', 'simit', 'turkish-tea', 'breakfast-plate', 'pancakes'],
  },
  wokino: {
    name: ['Wokino'],
    color: '#D8334A',
    dark: '#B92238',
    sign: 'noodle-box',
    table: ['noodle-bowl', 'sushi', 'noodle-box', 'dumplings', 'fried-shrimp'],
  },
  luferi: {
    name: ['Lüferi'],
    color: '#2C6FB3',
    dark: '#205A96',
    sign: 'fish-plate',
    table: ['fish-plate', 'fried-shrimp', 'lemonade', 'green-salad', 'french-fries'],
  },
  'fincan-sokagi': {
    name: ['Fincan', 'Sokağı'],
    color: '#7A5236',
    dark: '#623F27',
    sign: 'turkish-coffee',
    table: ['turkish-coffee', 'croissant', 'latte', 'cheesecake', 'cookie'],
  },
};

const logo = ({ name: [first, second], color, dark, sign }: Brand) =>
  svg(
    320,
    320,
    box(0, 0, 320, 320, 0, color) +
      dot(160, 118, 98, dark) +
      dot(160, 112, 94, '#FFF3E0') +
      group(food(sign), { x: 90, y: 42, scale: 0.7 }) +
      (second
        ? text(first, 160, 254, 44, white, { weight: 800, spacing: -1 }) +
          text(second, 160, 298, 44, white, { weight: 800, spacing: -1 })
        : text(first, 160, 276, 58, white, { weight: 800, spacing: -1.5 })),
  );

const cutlery = (color: string, width: number, height: number) =>
  Array.from({ length: 4 * 8 }, (_, index) => {
    const [column, row] = [index % 8, Math.floor(index / 8)];
    return group(forkAndKnife(color, 1.8), {
      x: (column + (row % 2 ? 0.5 : 0)) * (width / 7.5) - 20,
      y: row * (height / 3.6) + 10,
      scale: 1.9,
      rotate: 12,
    });
  }).join('');

const shadowed = (name: string, x: number, y: number, size: number) =>
  oval(x, y + size * 0.49, size * 0.4, size * 0.05, jet, 'fill-opacity="0.18"') +
  group(food(name), { x: x - size / 2, y: y - size / 2, scale: size / 200 });

const cover = ({ color, dark, table: [main, left, right, farLeft, farRight] }: Brand) =>
  svg(
    1080,
    540,
    box(0, 0, 1080, 540, 0, color) +
      group(cutlery(dark, 1080, 540), { opacity: 0.45 }) +
      dot(540, 290, 330, dark, 'fill-opacity="0.55"') +
      dot(540, 290, 250, white, 'fill-opacity="0.16"') +
      shadowed(farLeft, 136, 250, 200) +
      shadowed(farRight, 944, 250, 200) +
      shadowed(left, 306, 330, 236) +
      shadowed(right, 776, 330, 236) +
      shadowed(main, 540, 282, 350),
  );

const kitchens: Record<string, string> = {
  burger: 'cheeseburger',
  pizza: 'pizza-mixed',
  doner: 'doner-wrap',
  'pide-lahmacun': 'pide-minced-meat',
  kofte: 'kofte-plate',
  chicken: 'fried-chicken',
  salad: 'green-salad',
  dessert: 'kunefe',
  breakfast: 'simit',
  'far-east': 'noodle-bowl',
  fish: 'fish-plate',
  coffee: 'turkish-coffee',
};

const kitchen = (dish: string) => svg(264, 200, group(food(dish), { x: 37, y: 5, scale: 0.95 }));

interface Banner {
  title: readonly [string, string];
  note: string;
  color: string;
  dark: string;
  /** Drawn in a square of 400. */
  picture: string;
}

const on = (name: string, x: number, y: number, size: number) => shadowed(name, x, y, size);

const scooter =
  oval(200, 334, 150, 14, jet, 'fill-opacity="0.18"') +
  line('M20 150H84M0 196H62M26 242H74', white, 9, 'stroke-opacity="0.7"') +
  emoji('motor-scooter', 62, 66, 280, { flip: true }) +
  group(box(0, 0, 96, 84, 12, white) + group(appMark(red), { x: 27, y: 14, scale: 0.42 }), {
    x: 76,
    y: 84,
  });

const banners: Record<string, Banner> = {
  'burger-days': {
    title: ['Burger', 'günleri'],
    note: '%20 indirim',
    color: red,
    dark: redDark,
    picture:
      on('french-fries', 100, 150, 190) +
      on('cola', 316, 140, 200) +
      on('double-burger', 204, 240, 270),
  },
  'free-delivery': {
    title: ['Teslimat', 'bizden'],
    note: 'Sepetini doldur, kapına gelsin',
    color: blue,
    dark: blueDark,
    picture: scooter,
  },
  'pickup-discount': {
    title: ['Gel al,', 'az öde'],
    note: "Pikaro'ya özel indirim",
    color: '#0678A6',
    dark: '#05668E',
    picture:
      oval(200, 350, 130, 14, jet, 'fill-opacity="0.2"') +
      on('croissant', 130, 90, 150) +
      on('latte', 262, 90, 150) +
      bag(70, 84, 2.6, white, '#DCEEFB').replace(`stroke="${white}"`, `stroke="${blue}"`),
  },
  'lahmacun-three': {
    title: ['Üç lahmacun', 'bir ayran'],
    note: 'Ayran bizden',
    color: '#E0632B',
    dark: '#C44F1B',
    picture:
      on('lahmacun', 130, 120, 210) +
      on('lahmacun', 270, 150, 210) +
      on('lahmacun', 160, 260, 230) +
      on('ayran', 312, 276, 180),
  },
  'sweet-gift': {
    title: ['Tatlı', 'hediye'],
    note: 'Menünün yanında künefe',
    color: '#8C4A9E',
    dark: '#743786',
    picture:
      on('kunefe', 200, 230, 270) +
      gift(236, 20, 1.35, red, redDark) +
      sparkle(90, 70, 24, white) +
      sparkle(130, 120, 12, amber),
  },
  'qr-earn': {
    title: ['QR okut,', 'kazan'],
    note: 'Her siparişe Vesko Para',
    color: '#D21A2F',
    dark: '#B01528',
    picture:
      oval(200, 372, 110, 12, jet, 'fill-opacity="0.2"') +
      phone(116, 24, 1.14, codePattern(22, 74, 90, jet) + box(22, 196, 90, 34, 17, red), 4) +
      coin(78, 130, 46, -12) +
      coin(326, 204, 54, 12) +
      coin(90, 282, 34, 10),
  },
  'breakfast-weekend': {
    title: ['Hafta sonu', 'kahvaltısı'],
    note: 'Çay sınırsız, keyif sınırsız',
    color: '#3AA6B9',
    dark: '#28899B',
    picture:
      on('menemen', 150, 150, 220) +
      on('simit', 290, 130, 170) +
      on('breakfast-plate', 180, 270, 220) +
      on('turkish-tea', 320, 276, 180),
  },
  'student-menu': {
    title: ['Öğrenci', 'menüsü'],
    note: 'Hafta içi her gün',
    color: '#2E8B57',
    dark: '#22734A',
    picture:
      emoji('graduation-cap', 210, 6, 160) +
      on('doner-wrap', 170, 230, 260) +
      on('ayran', 320, 268, 180),
  },
  'burger-kizilay': {
    title: ["Kızılay'a", 'özel burger'],
    note: 'Yalnızca bu restoranda',
    color: '#F2A31B',
    dark: '#D98A0B',
    picture: on('cheeseburger', 204, 200, 300) + emoji('round-pushpin', 20, 30, 120),
  },
  'burger-card': {
    title: ['Üç sipariş,', 'bir burger'],
    note: 'Damgaları topla',
    color: '#4B3A34',
    dark: '#372A25',
    picture:
      on('hamburger', 100, 120, 150) +
      on('hamburger', 300, 120, 150) +
      on('hamburger', 100, 290, 150) +
      gift(226, 210, 1.3, red, redDark),
  },
  'coffee-card': {
    title: ['Beş sipariş,', 'bir kahve'],
    note: 'Damgaları topla',
    color: '#7A5236',
    dark: '#623F27',
    picture:
      on('latte', 190, 150, 250) + on('cookie', 80, 300, 120) + on('croissant', 300, 290, 160),
  },
  'pizza-discount': {
    title: ['Pizzada', '60 TL indirim'],
    note: '400 TL ve üzeri siparişlere',
    color: '#2E8B57',
    dark: '#22734A',
    picture: on('pizza-mixed', 190, 200, 320) + on('cola', 340, 276, 170),
  },
  'noodle-nights': {
    title: ['Noodle', 'akşamları'],
    note: 'Bütün çeşitlerde %15',
    color: '#3B2A6B',
    dark: '#2C1F54',
    picture:
      emoji('crescent-moon', 280, 10, 110) +
      on('noodle-bowl', 160, 220, 270) +
      on('noodle-box', 322, 270, 160),
  },
  'grand-draw': {
    title: ['Büyük kış', 'çekilişi'],
    note: 'Her sipariş bir çekiliş hakkı',
    color: '#1A73E8',
    dark: '#155FC2',
    picture:
      gift(110, 110, 1.9, red, redDark) +
      emoji('snowflake', 20, 20, 90) +
      emoji('snowflake', 310, 60, 70) +
      sparkle(70, 320, 22, white),
  },
  'order-and-earn': {
    title: ['Yedikçe kazan,', 'kazandıkça ye'],
    note: 'Her sipariş daha çok kazandırır',
    color: '#E0632B',
    dark: '#C44F1B',
    picture:
      on('pide-cheese', 200, 290, 220) + coin(80, 230, 34) + coin(180, 150, 46) + coin(304, 76, 60),
  },
  'spend-and-earn': {
    title: ['Harcadıkça', 'kazan'],
    note: "1.000 TL'ye 100 VP",
    color: '#0E7C7B',
    dark: '#0A6261',
    picture: bag(88, 60, 2.9, amber, '#E59F00') + coin(310, 100, 56, 12) + coin(80, 330, 40, -12),
  },
  'invite-friend': {
    title: ['Arkadaşını', 'davet et'],
    note: 'İkiniz de kazanın',
    color: '#C2377E',
    dark: '#A32867',
    picture:
      emoji('waving-hand', 20, 60, 180) +
      emoji('waving-hand', 200, 60, 180, { flip: true }) +
      on('doughnut', 200, 310, 150),
  },
  'new-restaurants': {
    title: ['Yeni', 'restoranlar'],
    note: 'Her ay bir yenisi',
    color: '#2C6FB3',
    dark: '#205A96',
    picture:
      on('sushi', 110, 130, 190) + on('iskender', 290, 150, 200) + on('kunefe', 200, 300, 190),
  },
  'spring-chance': {
    title: ['Büyük bahar', 'fırsatı'],
    note: '500 TL ve üzerine 25 TL',
    color: '#6DAA3C',
    dark: '#578F2A',
    picture:
      emoji('tulip', 16, 40, 150) +
      on('green-salad', 220, 220, 270) +
      on('lemonade', 340, 280, 150),
  },
  'kofte-moda': {
    title: ["Moda'da", 'köfte keyfi'],
    note: 'Gel al siparişlerine %20',
    color: '#8C2F1B',
    dark: '#702313',
    picture: on('kofte-plate', 180, 190, 290) + on('kofte-bread', 318, 290, 170),
  },
};

/** The app lays a campaign's badges over the lower left corner. */
const wideBanner = ({ title: [first, second], note, color, dark, picture }: Banner) =>
  svg(
    987,
    390,
    box(0, 0, 987, 390, 0, color) +
      dot(770, 200, 250, dark) +
      dot(60, 400, 150, dark, 'fill-opacity="0.6"') +
      text(first, 64, 112, 76, white, { weight: 800, anchor: 'start', spacing: -2 }) +
      text(second, 64, 190, 76, white, { weight: 800, anchor: 'start', spacing: -2 }) +
      box(64, 230, note.length * 15.4 + 48, 58, 29, white) +
      text(note, 88, 268, 27, color, { anchor: 'start' }) +
      group(picture, { x: 576, y: -4 }),
  );

const smallBanner = ({ title: [first, second], color, dark, picture }: Banner) =>
  svg(
    480,
    357,
    box(0, 0, 480, 357, 0, color) +
      dot(344, 264, 180, dark) +
      group(picture, { x: 204, y: 108, scale: 0.66 }) +
      text(first, 32, 72, 50, white, { weight: 800, anchor: 'start', spacing: -1.2 }) +
      text(second, 32, 124, 50, white, { weight: 800, anchor: 'start', spacing: -1.2 }),
  );

const walletBanners: Record<string, Banner> = {
  'ilk-cuzdan-yukleme-vp': {
    title: ['İlk yüklemene', 'Vesko Para'],
    note: 'Kayıtlı kartınla yükle',
    color: red,
    dark: redDark,
    picture:
      oval(200, 344, 140, 13, jet, 'fill-opacity="0.2"') +
      group(
        box(0, 0, 260, 170, 34, white) +
          group(walletMark(red), { x: 30, y: 36, scale: 4 }) +
          box(176, 58, 100, 54, 27, rose) +
          dot(206, 85, 12, red),
        { x: 66, y: 166 },
      ) +
      coin(130, 108, 48, -12) +
      coin(232, 74, 58, 8) +
      coin(318, 130, 36, 14),
  },
  'cuzdan-yuzde5-yukle': {
    title: ['Cüzdana yükle', '%5 kazan'],
    note: 'Vesko Para olarak geri al',
    color: '#1A73E8',
    dark: '#155FC2',
    picture:
      oval(200, 364, 130, 12, jet, 'fill-opacity="0.2"') +
      coin(200, 190, 150) +
      coin(62, 92, 38, -14) +
      coin(338, 310, 44, 12) +
      sparkle(334, 70, 26, white) +
      sparkle(60, 296, 18, amber),
  },
};

const shop = group(
  box(12, 58, 176, 122, 8, '#F7F7F7', 'stroke="#DDDDDD" stroke-width="2"') +
    box(28, 92, 74, 54, 6, '#95CDF2') +
    box(122, 92, 46, 88, 6, blueDark) +
    dot(132, 138, 4, white) +
    [0, 1, 2, 3, 4]
      .map((stripe) =>
        fill(
          `M${stripe * 40} 20H${stripe * 40 + 40}V66A20 20 0 0 1 ${stripe * 40} 66Z`,
          stripe % 2 ? white : red,
        ),
      )
      .join('') +
    box(0, 12, 200, 16, 8, redDark),
  { x: 76, y: 92, scale: 1.05 },
);

/** Fills a card of three side by side; narrow phones cut its sides. */
const channelPicture = (ground: string, drawing: string) =>
  svg(
    342,
    381,
    box(0, 0, 342, 381, 0, ground) +
      dot(171, 196, 132, white, 'fill-opacity="0.55"') +
      group(drawing, { x: 24, y: 85, scale: 0.612 }),
  );

const channels: Record<string, string> = {
  delivery: channelPicture(
    rose,
    group(scooter.replaceAll(`stroke="${white}"`, `stroke="${red}"`), {
      x: 56,
      y: -4,
      scale: 0.94,
    }),
  ),
  pickup: channelPicture(
    sky,
    oval(240, 318, 110, 12, jet, 'fill-opacity="0.14"') +
      shop +
      bag(226, 120, 1.9, amber, '#E59F00'),
  ),
  qr: channelPicture(
    '#FCE6CC',
    oval(240, 332, 90, 11, jet, 'fill-opacity="0.14"') +
      phone(168, 26, 1, codePattern(22, 66, 90, jet) + box(22, 188, 90, 32, 16, red)) +
      shadowed('hamburger', 378, 246, 140) +
      coin(112, 124, 40, -10) +
      coin(120, 254, 26, 12),
  ),
};

/** Its name takes `width`, so that sign and name stand in the middle. */
const bank = (first: string, second: string, width: number, color: string, sign: string) =>
  svg(
    240,
    120,
    group(
      box(0, 0, 64, 64, 16, color) +
        sign +
        text(first, 76, 30, 28, color, { weight: 800, anchor: 'start', spacing: -0.6 }) +
        text(second, 76, 58, 22, '#666666', { anchor: 'start' }),
      { x: 120 - (76 + width) / 2, y: 28 },
    ),
  );

const banks = {
  'anka-bank': bank(
    'anka',
    'bank',
    66,
    '#C4381F',
    fill('M32 12C44 22 52 32 50 44C48 52 40 54 32 50C24 54 16 52 14 44C12 32 20 22 32 12Z', white),
  ),
  'bogaz-bankasi': bank(
    'Boğaz',
    'Bankası',
    84,
    '#205A96',
    line(
      'M10 44H54M18 44V22M46 44V22M10 36C18 34 18 22 18 22C24 38 40 38 46 22C46 22 46 34 54 36',
      white,
      4.5,
    ),
  ),
  'cinar-bank': bank(
    'çınar',
    'bank',
    74,
    '#2E8B57',
    dot(32, 24, 13, white) +
      dot(21, 33, 10, white) +
      dot(43, 33, 10, white) +
      box(29, 34, 6, 20, 3, white),
  ),
  'deniz-yildizi': bank('Deniz', 'Yıldızı', 80, '#0678A6', glyph('star-bold', 10, 10, 44, white)),
};

const small = (content: string) => svg(96, 96, content);

const announcements = {
  gift: small(emoji('wrapped-gift', 8, 8, 80)),
  discount: small(dot(48, 48, 42, amber) + text('%', 48, 68, 56, white, { weight: 800 })),
  new: small(emoji('megaphone', 8, 8, 80)),
};

/** As narrow and high as their place in a stamp: 16 by 39. */
const stamps = {
  burger:
    group(food('cola'), { x: -63, y: 4, scale: 1.45 }) +
    group(food('hamburger'), { x: 0, y: 254, scale: 0.82 }),
  lahmacun: group(food('durum'), { x: 82, y: -96, scale: 2.1, rotate: 45 }),
  coffee:
    box(14, 4, 136, 24, 10, '#F2F2F2') +
    box(4, 26, 156, 22, 8, '#DDDDDD') +
    fill('M14 52H150L134 376C133 386 127 392 118 392H46C37 392 31 386 30 376Z', '#C8744A') +
    fill('M19 140H145L136 300H28Z', '#7A5236') +
    oval(82, 220, 24, 34, '#F5E3D3') +
    line('M82 190C70 206 94 232 82 250', '#7A5236', 7),
};
const prizesOf = { burger: 'burger-menu', lahmacun: 'lahmacun', coffee: 'turkish-coffee' };

const questions = {
  orders: 'bag-smile',
  payment: 'card',
  account: 'user-rounded',
  wallet: 'wallet',
  campaigns: 'gift',
};

/** Stands on the red band of the sign-in pages. */
const signIn = svg(
  1080,
  373,
  group(appMarkOn(white, red), { x: 110, y: 62, scale: 1.95 }) +
    text('morvanta', 346, 236, 150, white, { weight: 800, anchor: 'start', spacing: -6 }),
);

/** As wide as the widest place in the app that shows the picture, at the sharpest phones' three pixels a point. */
const shownAt = (points: number) => 3 * points;

export async function drawBackendPictures() {
  const png = (name: string, drawing: string, width: number) =>
    savePng(`${FOLDER}/${name}.png`, drawing, width);
  const webp = (name: string, drawing: string, width: number) =>
    saveWebp(`${FOLDER}/${name}.webp`, drawing, width);
  const each = <T>(
    list: Record<string, T>,
    run: (name: string, item: T, index: number) => unknown,
  ) => Object.entries(list).map(([name, item], index) => run(name, item, index));

  await Promise.all([
    ...each(dishes, (name, dish) => webp(`dishes/${name}`, dishPicture(dish), shownAt(160))),
    ...each(brands, (name, brand) => png(`brands/${name}-logo`, logo(brand), shownAt(46))),
    ...each(brands, (name, brand) => webp(`brands/${name}-cover`, cover(brand), shownAt(360))),
    ...each(kitchens, (name, dish) => png(`kitchens/${name}`, kitchen(dish), shownAt(66))),
    ...each(banners, (name, banner) => webp(`campaigns/${name}`, wideBanner(banner), shownAt(329))),
    ...each(banners, (name, banner) =>
      webp(`campaigns/${name}-small`, smallBanner(banner), shownAt(160)),
    ),
    ...each(walletBanners, (name, banner) =>
      png(`prod/logo/${name}`, wideBanner(banner), shownAt(329)),
    ),
    ...each(channels, (name, channel) => png(`channels/${name}`, channel, shownAt(114))),
    ...each(banks, (name, drawing) => png(`banks/${name}`, drawing, shownAt(114))),
    ...each(announcements, (name, drawing) => png(`announcements/${name}`, drawing, shownAt(24))),
    ...each(stamps, (name, drawing) =>
      png(`gifts/stamp-${name}`, svg(164, 400, drawing), shownAt(16)),
    ),
    ...each(prizesOf, (name, dish) =>
      png(`gifts/prize-${name}`, svg(200, 200, food(dish)), shownAt(70)),
    ),
    ...each(questions, (name, sign) =>
      png(`faq/${name}`, svg(24, 24, glyph(`${sign}-linear`, 0, 0, 24, red)), shownAt(24)),
    ),
    png('login/header', signIn, shownAt(360)),
  ]);
}
