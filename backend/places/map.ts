/**
 * The whole country that this back end knows: cities, their counties, and in them the neighbourhoods with
 * their position and streets. Everything that names a place reads this one table.
 */
export const CITIES: CitySeed[] = [
  {
    code: 6,
    name: 'Ankara',
    counties: [
      {
        code: 1231,
        name: 'Çankaya',
        neighbourhoods: [
          n(4101, 'Kızılay', 39.9208, 32.8541, 'Karanfil Sokak', 'Konur Sokak', 'Yüksel Caddesi'),
          n(
            4102,
            'Kavaklıdere',
            39.9062,
            32.8606,
            'Tunus Caddesi',
            'Bestekâr Sokak',
            'Bülten Sokak',
          ),
          n(
            4103,
            'Bahçelievler',
            39.9196,
            32.824,
            'Aşkabat Caddesi',
            'Azerbaycan Caddesi',
            '6. Sokak',
          ),
          n(4104, 'Ayrancı', 39.8972, 32.8532, 'Güvenlik Caddesi', 'Kuzgun Sokak', 'Meneviş Sokak'),
        ],
      },
      {
        code: 1723,
        name: 'Yenimahalle',
        neighbourhoods: [
          n(4201, 'Batıkent', 39.968, 32.73, 'Başkent Bulvarı', 'Kardelen Sokak', 'Ilgaz Caddesi'),
          n(4202, 'Demetevler', 39.967, 32.796, 'İvedik Caddesi', 'Park Caddesi', '4. Cadde'),
        ],
      },
      {
        code: 1745,
        name: 'Keçiören',
        neighbourhoods: [
          n(4301, 'Etlik', 39.965, 32.835, 'Yunus Emre Caddesi', 'Ayvalı Caddesi', 'Gülhane Sokak'),
          n(4302, 'Kalaba', 39.969, 32.872, 'Kızlarpınarı Caddesi', 'Fatih Caddesi', 'Pınar Sokak'),
        ],
      },
      {
        code: 1744,
        name: 'Gölbaşı',
        neighbourhoods: [
          n(
            4401,
            'Karşıyaka',
            39.7905,
            32.807,
            'Cemal Gürsel Caddesi',
            'Şafak Sokak',
            'Göl Caddesi',
          ),
        ],
      },
    ],
  },
  {
    code: 34,
    name: 'İstanbul',
    counties: [
      {
        code: 1421,
        name: 'Kadıköy',
        neighbourhoods: [
          n(3101, 'Caferağa', 40.9869, 29.025, 'Moda Caddesi', 'Dumlupınar Sokak', 'Sakız Sokak'),
          n(
            3102,
            'Caddebostan',
            40.967,
            29.065,
            'Plaj Yolu Sokak',
            'Bağdat Caddesi',
            'Operatör Sokak',
          ),
        ],
      },
      {
        code: 1183,
        name: 'Beşiktaş',
        neighbourhoods: [
          n(
            3201,
            'Sinanpaşa',
            41.0425,
            29.0065,
            'Ortabahçe Caddesi',
            'Köyiçi Caddesi',
            'Ihlamur Caddesi',
          ),
          n(
            3202,
            'Etiler',
            41.08,
            29.033,
            'Nispetiye Caddesi',
            'Tepecik Yolu',
            'Cengiz Topel Caddesi',
          ),
        ],
      },
      {
        code: 1708,
        name: 'Üsküdar',
        neighbourhoods: [
          n(
            3301,
            'Altunizade',
            41.022,
            29.043,
            'Kısıklı Caddesi',
            'Mahir İz Caddesi',
            'Sırma Sokak',
          ),
          n(
            3302,
            'Kuzguncuk',
            41.036,
            29.03,
            'İcadiye Caddesi',
            'Bereketli Sokak',
            'Üryanizade Sokak',
          ),
        ],
      },
    ],
  },
];

/** Streets that lie exactly so many metres from every pin, to try the limit of 300 m. */
export const MEASURED_STREETS: Record<string, number> = { '300. Sokak': 300, '301. Sokak': 301 };

export interface CitySeed {
  code: number;
  name: string;
  counties: CountySeed[];
}

export interface CountySeed {
  code: number;
  name: string;
  neighbourhoods: NeighbourhoodSeed[];
}

export interface NeighbourhoodSeed {
  code: number;
  name: string;
  latitude: number;
  longitude: number;
  streets: string[];
}

function n(
  code: number,
  name: string,
  latitude: number,
  longitude: number,
  ...streets: string[]
): NeighbourhoodSeed {
  return { code, name, latitude, longitude, streets };
}
