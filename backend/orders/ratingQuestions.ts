import type { RatingQuestion } from '../../src/features/orders/data/rating';

const service: RatingQuestion = {
  code: 'service',
  title: 'Servis',
  question: 'Serviste neyi beğenmedin?',
  details: [
    'Sipariş geç hazırlandı',
    'Eksik ürün vardı',
    'Yanlış ürün geldi',
    'Paketleme özensizdi',
  ],
};

const flavor: RatingQuestion = {
  code: 'flavor',
  title: 'Lezzet',
  question: 'Lezzette neyi beğenmedin?',
  details: ['Yemek soğuktu', 'Porsiyon küçüktü', 'Tadını beğenmedim', 'Malzemeler taze değildi'],
};

const delivery: RatingQuestion = {
  code: 'delivery',
  title: 'Teslimat',
  question: 'Teslimatta neyi beğenmedin?',
  details: ['Kurye geç geldi', 'Adres notuma uyulmadı', 'Kurye nazik değildi'],
};

export const DELIVERY_QUESTIONS = [service, flavor, delivery];
export const PICKUP_QUESTIONS = [service, flavor];
