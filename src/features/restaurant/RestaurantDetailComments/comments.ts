export interface RestaurantCommentRecord {
  name: string;
  /** As people read it. */
  date: string;
  comment: string;
  rate: number;
}

/** The back end has no comments to give yet. */
export const MOCK_COMMENT_LIST: RestaurantCommentRecord[] = [
  {
    name: 'Selin Aydın',
    date: '12 Aralık 2026',
    comment: 'Sıcacık geldi, porsiyonlar doyurucuydu.',
    rate: 4.8,
  },
  {
    name: 'Mert Can Öz',
    date: '3 Aralık 2026',
    comment: 'Lezzetliydi, yalnız içecek biraz ılıktı.',
    rate: 4.2,
  },
  {
    name: 'Ayşe Kara',
    date: '27 Kasım 2026',
    comment: 'Her hafta buradan söylüyoruz, hiç şaşmadı.',
    rate: 5,
  },
];

/** Nobody needs to know who has written: "Selin Aydın" becomes "S**** A****". */
export const maskName = (name: string): string =>
  name
    .split(' ')
    .map((word) => word.slice(0, 1) + '*'.repeat(Math.max(word.length - 1, 0)))
    .join(' ');
