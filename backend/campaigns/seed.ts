/*
 * Holds the campaigns and coupons a new world starts with and loads them into the two stores. The
 * lists state only what is special about an offer, and addTestOffers fills in channels, brands,
 * codes and dates, the dates counted in days from the world's clock. Coupons are put on offer
 * first and then handed to user '1', an order that matters because an unknown code is silently
 * ignored. Ids, codes and texts here are also relied on by tests and by the reward calls.
 */
import { type Clock, dayOf } from '../core/clock';
import { BRANDS } from '../stores/shops';
import { CHANNEL_IDS } from '../tenant/tenant';
import type { Campaigns, RunningCampaign } from './campaigns';
import type { CouponOffer, Coupons } from './coupons';
import type { Discount, Terms } from './terms';

const { Delivery, Pickup, QR } = CHANNEL_IDS;
/**
 * The channels of an offer that names none. QR is left out, so an offer meant for the table has to
 * list it, as campaign 119 and RESTORANDA10 do.
 */
const ORDERING = [Delivery, Pickup];
/**
 * Names each brand, with an empty product list standing for its whole menu. It is built once when
 * the module loads, so a brand added to BRANDS is covered without a change here.
 */
const EVERYWHERE = BRANDS.map(({ id }) => ({ brandId: id, productIds: [] }));

/** The campaigns that other calls point to: their ids stand in the cards of the home page. */
export const CAMPAIGN_IDS = {
  eatAndWin: '110',
  spendAndWin: '111',
  coffeeCard: '115',
  burgerCard: '116',
} as const;

/**
 * Dishes are given without their brand: brand('citirhan', 'lahmacun-three') yields the product id
 * 'citirhan-lahmacun-three'. With no dishes the product list is empty and the offer counts for the
 * brand's whole basket.
 */
const brand = (brandId: string, ...dishes: string[]): Terms['brands'] => [
  { brandId, productIds: dishes.map((dish) => `${brandId}-${dish}`) },
];
/**
 * The cap is in lira and stays undefined when left out. With percent(20, 150), a basket of 1000
 * would earn 200 and gets 150.
 */
const percent = (value: number, atMost?: number): Discount => ({
  kind: 'percent',
  percent: value,
  atMost,
});
/**
 * The amount is in lira, unlike a coupon's loyaltyMoney, which is in kuruş. An amount of 0 keeps a
 * campaign out of the basket, because offersFor drops whatever takes nothing off.
 */
const lira = (amount: number): Discount => ({ kind: 'lira', amount });
/** For campaigns that give something else than a lower price. */
const NOTHING_OFF = lira(0);

/**
 * The picked fields must be written for each campaign, and the others fall back to the defaults in
 * addTestOffers. The days run from the start of the world to the last valid day, so 0 means that
 * first day only.
 */
type CampaignSeed = Pick<RunningCampaign, 'id' | 'title' | 'description' | 'picture' | 'discount'> &
  Partial<RunningCampaign> & { days: number };

/**
 * The texts repeat minimums, percentages and caps by hand, so a changed number has to be changed
 * in both places. The same goes for the spending campaign, whose text states its target while the
 * reward call builds its own from SPENDING. The list calls manyForOne above its declaration, which
 * works because functions are hoisted, but brand and lira are constants and must stay above this
 * line.
 */
const campaigns: CampaignSeed[] = [
  {
    id: '101',
    title: 'Burger Günleri',
    description: 'Tombul Burger’de 200 TL ve üzeri siparişlerde %20 indirim. En çok 150 TL.',
    picture: 'burger-days',
    brands: brand('tombul-burger'),
    discount: percent(20, 150),
    minimumAmount: 200,
    days: 9,
  },
  {
    id: '102',
    title: 'Teslimat Bizden',
    description: '250 TL ve üzeri eve siparişlerde 30 TL indirim.',
    picture: 'free-delivery',
    salesChannelIds: [Delivery],
    discount: lira(30),
    minimumAmount: 250,
    days: 60,
  },
  {
    id: '103',
    title: 'Gel Al, %10 Az Öde',
    description: 'Siparişini restorandan alırsan sepetin %10 daha ucuz.',
    picture: 'pickup-discount',
    salesChannelIds: [Pickup],
    discount: percent(10),
    days: 45,
  },
  {
    id: '104',
    title: 'Üç Lahmacun, Ayranı Bizden',
    description: 'Çıtırhan’da Üçlü Lahmacun alana ayran parası kadar, 35 TL indirim.',
    picture: 'lahmacun-three',
    brands: brand('citirhan', 'lahmacun-three'),
    discount: lira(35),
    minimumAmount: 240,
    more: { personCount: 3, pricePerPerson: 80 },
    days: 20,
  },
  {
    id: '105',
    title: 'Tatlını Biz Düşündük',
    description: 'Sana özel: Şerbetli’de bütün tatlılarda %15 indirim.',
    picture: 'sweet-gift',
    brands: brand('serbetli'),
    discount: percent(15),
    userId: '1',
    days: 3,
  },
  {
    id: '106',
    title: 'Restoranda QR ile Kazan',
    description: 'Restoranda ödemeni QR kodla yap, tutarın %5’i Vesko Para olsun.',
    picture: 'qr-earn',
    salesChannelIds: [QR],
    discount: NOTHING_OFF,
    days: 90,
  },
  {
    id: '107',
    title: 'Hafta Sonu Kahvaltısı',
    description:
      'Horozlu Kahvaltı’nın Kızılay ve Caferağa restoranlarında 300 TL’ye 50 TL indirim.',
    picture: 'breakfast-weekend',
    brands: brand('horozlu'),
    storeIds: ['horozlu-kizilay', 'horozlu-caferaga'],
    discount: lira(50),
    minimumAmount: 300,
    days: 0,
  },
  {
    id: '108',
    title: 'Öğrenci Menüsü',
    description: 'Döndüren’de Döner Menü öğrenciye de herkese de %25 indirimli.',
    picture: 'student-menu',
    brands: brand('donduren', 'doner-menu'),
    discount: percent(25),
    more: { buttonName: 'Menüye Git', personCount: 1 },
    days: 30,
  },
  {
    id: '109',
    title: 'Büyük Kış Çekilişi',
    description: 'Her siparişin bir çekiliş hakkı. Büyük ödül: bir yıl boyunca her hafta bir menü.',
    picture: 'grand-draw',
    discount: NOTHING_OFF,
    drawEntries: 3,
    days: 25,
  },
  {
    id: CAMPAIGN_IDS.eatAndWin,
    title: 'Yedikçe Kazan, Kazandıkça Ye!',
    description: 'Ay içinde verdiğin her sipariş bir sonrakine daha çok Vesko Para kazandırır.',
    picture: 'order-and-earn',
    discount: NOTHING_OFF,
    days: 120,
  },
  {
    id: CAMPAIGN_IDS.spendAndWin,
    title: 'Harcadıkça Kazan',
    description: 'Ay içinde 1.000 TL’lik siparişi tamamla, 100 VP kazan.',
    picture: 'spend-and-earn',
    discount: NOTHING_OFF,
    days: 120,
  },
  {
    id: '112',
    title: 'Pizzada 60 TL İndirim',
    description: 'Taşova Pizza’da 400 TL ve üzeri siparişlerde 60 TL indirim.',
    picture: 'pizza-discount',
    brands: brand('tasova-pizza'),
    discount: lira(60),
    minimumAmount: 400,
    days: 14,
  },
  {
    id: '113',
    title: 'Noodle Akşamları',
    description: 'Wokino’da bütün noodle çeşitlerinde %15 indirim.',
    picture: 'noodle-nights',
    brands: brand('wokino', 'noodle-box', 'noodle-bowl'),
    discount: percent(15),
    days: 10,
  },
  {
    id: '114',
    title: 'Arkadaşını Davet Et',
    description: 'Davet ettiğin arkadaşın ilk siparişini verince ikiniz de kazanırsınız.',
    picture: 'invite-friend',
    discount: NOTHING_OFF,
    more: {
      buttonName: 'Davet Et',
      mobileRouteLinks: ['morvanta://generate-code/Delivery'],
    },
    days: 200,
  },
  {
    id: CAMPAIGN_IDS.coffeeCard,
    title: 'Kahve Kartı',
    description: 'Beş siparişe bir kahve: Fincan Sokağı’nın damga kartı.',
    picture: 'coffee-card',
    brands: brand('fincan-sokagi'),
    discount: NOTHING_OFF,
    days: 80,
  },
  {
    id: CAMPAIGN_IDS.burgerCard,
    title: 'Burger Kartı',
    description: 'Üç siparişe bir burger: Tombul Burger’in damga kartı.',
    picture: 'burger-card',
    brands: brand('tombul-burger'),
    discount: NOTHING_OFF,
    days: 80,
  },
  {
    id: '117',
    title: 'Kızılay’a Özel Burger',
    description: 'Yalnızca Tombul Burger Kızılay’da: 300 TL ve üzeri siparişlerde 45 TL indirim.',
    picture: 'burger-kizilay',
    brands: brand('tombul-burger'),
    storeIds: ['tombul-burger-kizilay'],
    discount: lira(45),
    minimumAmount: 300,
    days: 35,
  },
  {
    id: '118',
    code: undefined,
    title: 'Yeni Restoranlar Yolda',
    description: 'Mahallene her ay yeni bir restoran geliyor. Seçmene gerek yok, tadını çıkar.',
    picture: 'new-restaurants',
    discount: NOTHING_OFF,
    days: 50,
  },
  {
    id: '119',
    title: 'İster Evde İster Restoranda: Bütün Siparişlerinde Her Gün Geçerli Büyük Bahar Fırsatı',
    description:
      'Eve sipariş ver, restorandan al ya da masanda QR kodla öde: 500 TL ve üzeri her siparişinde 25 TL indirim seni bekliyor. Kampanya bütün restoranlarda, haftanın her günü ve günün her saatinde geçerlidir; restoranların çalışma saatleri ayrıca gözetilir. İndirim, teslimat ücretinden önceki sepet tutarına uygulanır. Aynı gün içinde birden çok siparişte kullanılabilir, ancak bölünmüş siparişlerde her sepet ayrı ayrı değerlendirilir. İptal edilen siparişlerde indirim hakkın geri verilir.',
    picture: 'spring-chance',
    salesChannelIds: [Delivery, Pickup, QR],
    discount: lira(25),
    minimumAmount: 500,
    days: 70,
  },
  {
    id: '120',
    title: 'Moda’da Köfte Keyfi',
    description: 'Közbaşı Köfte Caferağa’dan alacağın siparişlerde %20 indirim.',
    picture: 'kofte-moda',
    brands: brand('kozbasi-kofte'),
    storeIds: ['kozbasi-kofte-caferaga'],
    salesChannelIds: [Pickup],
    discount: percent(20),
    days: 18,
  },
  ...manyForOne(),
];

/** More of a single restaurant's own than one page holds, the second without a small picture. For Mila alone. */
function manyForOne(): CampaignSeed[] {
  // The index modulo 4 walks through these in turn, so the sixth campaign, index 5, gets
  // 'free-delivery'. The remainder stays between 0 and 3, and the fallback only satisfies the type
  // checker.
  const pictures = ['student-menu', 'free-delivery', 'spring-chance', 'new-restaurants'] as const;
  // Index 0 to 11 gives the ids 201 to 212 and discounts of 10 to 21 lira, with the title counting
  // from 1. For example, index 2 becomes id 203, day 3, 12 lira. Spreading false adds no keys, so
  // only index 1 carries a `more` entry.
  return Array.from({ length: 12 }, (_, index) => ({
    id: String(201 + index),
    title: `Yeşilce Kavaklıdere’de ${index + 1}. Gün`,
    description: `150 TL ve üzeri siparişlerde ${10 + index} TL indirim.`,
    picture: pictures[index % pictures.length] ?? 'student-menu',
    brands: brand('yesilce'),
    storeIds: ['yesilce-kavaklidere'],
    userId: '4',
    discount: lira(10 + index),
    minimumAmount: 150,
    days: 30,
    ...(index === 1 && { more: { smallSizeImageUri: undefined } }),
  }));
}

/**
 * Neither id nor campaignCode has to be written, since both are derived from the place in the
 * list. Leaving out days means the coupon does not expire, and leaving out uses means it serves
 * one order.
 */
type CouponSeed = Pick<CouponOffer, 'code' | 'title' | 'description' | 'discount'> &
  Partial<CouponOffer> & { days?: number };

/**
 * The position decides the ids: TOMBUL50 at index 0 becomes 301 with campaign code 60301, and
 * VPARA50 at index 7 becomes 308 with 60308. A coupon inserted in the middle shifts all later
 * ones, so add new ones at the end. Codes must be unique, because lookups stop at the first match
 * and the remaining uses are stored by code. VPARA50 has 0 uses: it is recorded as given, which
 * blocks a second payment, but is not listed among the coupons a user can still use.
 */
const coupons: CouponSeed[] = [
  {
    code: 'TOMBUL50',
    title: 'Tombul Burger’de 50 TL',
    description: 'Tombul Burger’de 250 TL ve üzeri siparişlerde geçerli.',
    brands: brand('tombul-burger'),
    discount: lira(50),
    minimumAmount: 250,
    days: 6,
  },
  {
    code: 'HEPSI15',
    title: 'Her Restoranda %15',
    description: 'Üç siparişte, her seferinde en çok 75 TL indirim.',
    discount: percent(15, 75),
    uses: 3,
    days: 40,
  },
  {
    code: 'GELAL25',
    title: 'Gel Al Siparişine %25',
    description: 'Restorandan aldığın siparişlerde geçerli.',
    salesChannelIds: [Pickup],
    discount: percent(25),
    days: 15,
  },
  {
    code: 'UZUNKUPON',
    title: 'Dostlarla Paylaşılan Uzun Sofralar İçin Kalabalık Siparişlere Özel Hediye Kuponu',
    description:
      '750 TL ve üzeri siparişlerde 100 TL indirim. Kupon bütün restoranlarda, eve teslim ve gel al siparişlerinde bir kez kullanılabilir. Başka kampanya ve kuponlarla birleşmez, nakde çevrilmez ve devredilmez. Sipariş iptal edilirse kuponun hesabına geri döner ve aynı koşullarla yeniden kullanılabilir.',
    discount: lira(100),
    minimumAmount: 750,
    days: 25,
  },
  {
    code: 'TATLI20',
    title: 'Baklava ve Künefede 20 TL',
    description: 'Şerbetli’nin baklavası ve künefesi için. Son kullanma tarihi yok.',
    brands: brand('serbetli', 'baklava', 'kunefe'),
    discount: lira(20),
  },
  {
    code: 'KAHVEGEL',
    title: 'Gel Al Kahvende %15',
    description: 'Fincan Sokağı’ndan aldığın siparişlerde geçerli.',
    salesChannelIds: [Pickup],
    brands: brand('fincan-sokagi'),
    discount: percent(15),
    days: 20,
  },
  {
    code: 'RESTORANDA10',
    title: 'Restoranda ve Gel Al’da %10',
    description: 'Restorandan aldığın ve masanda QR ile verdiğin siparişlerde geçerli.',
    salesChannelIds: [Pickup, QR],
    discount: percent(10),
    days: 20,
  },
  {
    code: 'VPARA50',
    title: '50 VP Hediye',
    description: 'Hemen hesabına geçer.',
    discount: NOTHING_OFF,
    uses: 0,
    loyaltyMoney: 5_000,
    days: 30,
  },
  {
    code: 'HOSGELDIN',
    title: 'Hoş Geldin Kuponu',
    description: 'Bütün restoranlarda 40 TL indirim.',
    discount: lira(40),
    days: 30,
  },
  {
    code: 'KADIKOY20',
    title: 'Caferağa’da %20',
    description: 'Yalnızca Közbaşı Köfte Caferağa’nın eve siparişlerinde geçerli.',
    salesChannelIds: [Delivery],
    brands: brand('kozbasi-kofte'),
    storeIds: ['kozbasi-kofte-caferaga'],
    discount: percent(20),
    days: 30,
  },
  {
    code: 'GECENYAZ',
    title: 'Geçen Yazın Kuponu',
    description: 'Süresi doldu.',
    discount: lira(100),
    days: -90,
  },
];

/** What the operator offers when the world begins. backend/README.md lists the coupon codes. */
export function addTestOffers(running: Campaigns, held: Coupons, clock: Clock): void {
  // Turns a number of days into a date counted from the moment of the call. With a start on 1
  // March 2027, 9 gives 10 March and -90 gives 1 December 2026. The dates are fixed from then on,
  // so moving the clock later lets offers run out.
  const dayIn = (days: number) => dayOf(clock.now() + days * 24 * 60 * 60 * 1000);
  // The defaults for campaigns and coupons alike. An empty storeIds sets no limit to certain
  // restaurants. The spreads below copy only references, so all offers that use a default share
  // the same arrays.
  const terms = { salesChannelIds: ORDERING, brands: EVERYWHERE, storeIds: [] };

  // The seed is spread last so that its own fields win over the defaults. A key that is present
  // but undefined wins too: campaign 118 loses its code that way, and offersFor skips campaigns
  // without one. The others get '50' before their id, such as 50101. The start lies thirty days
  // back, so they are already running when the world begins.
  running.add(
    ...campaigns.map(({ days, ...seed }) => ({
      ...terms,
      code: `50${seed.id}`,
      startDate: dayIn(-30),
      endDate: dayIn(days),
      isEverywhere: !seed.brands,
      ...seed,
    })),
  );

  // Comparing days with undefined, and not just testing it for truth, keeps 0 usable as "ends
  // today". The default of one use is overridden by HEPSI15 with 3 and by VPARA50 with 0.
  held.offer(
    ...coupons.map(({ days, ...seed }, index) => ({
      ...terms,
      id: String(301 + index),
      campaignCode: String(60_301 + index),
      expireDate: days === undefined ? undefined : dayIn(days),
      uses: 1,
      ...seed,
    })),
  );
  // User '1' begins with these five. The remaining codes are on offer but not given, so that they
  // can still be added by hand. Giving one here would make a later attempt to add it fail as
  // already held.
  held.give('1', 'TOMBUL50');
  held.give('1', 'HEPSI15');
  held.give('1', 'GELAL25');
  held.give('1', 'UZUNKUPON');
  held.give('1', 'TATLI20');
}
