/*
 * Holds the help texts in Turkish as one fixed list of groups, each with a title, an icon and its
 * questions with their answers. Nothing here is computed: the list is built once when the module
 * loads, and helpCalls hands it out as it stands. Several answers put into words what code
 * elsewhere enforces, so a changed rule needs a changed sentence here too. For example, the answer
 * that an order takes either a campaign or a coupon matches pricedCart in addOrder.ts, which
 * refuses a basket whose choice has both. The order of groups and questions in the array is the
 * order that callers receive.
 */
import type { FaqGroup, FaqQuestion } from '../../src/features/profile/data/faq';

/**
 * Takes the question first and the answer second. Both are plain strings, so swapping them still
 * compiles and would only show on the screen. The return type ties each entry to the app's own
 * FaqQuestion, so a field renamed there fails to compile here, in one place, and not at each
 * entry. It has to stand above FAQ, because the list calls it while the module loads.
 */
const q = (questionText: string, answer: string): FaqQuestion => ({ questionText, answer });

/** What people ask, in the order in which the app lists it. One group's icon is one of the app's own. */
export const FAQ: FaqGroup[] = [
  {
    questionGroupTitle: 'Siparişlerim',
    iconUrl: 'picture:faq/orders.png',
    questions: [
      q(
        'Siparişimi nasıl takip ederim?',
        'Siparişlerim sekmesinde siparişinin hangi adımda olduğunu görürsün. Kurye yola çıkınca onu haritada izleyebilirsin.',
      ),
      q(
        'Siparişimi iptal edebilir miyim?',
        'İleri tarihli siparişini, restoran hazırlamaya başlayana kadar sipariş detayından iptal edebilirsin. Diğer siparişler için canlı desteğe yaz.',
      ),
      q(
        'Siparişim eksik ya da yanlış geldi, ne yapmalıyım?',
        'Sipariş detayındaki “Yardım” düğmesinden canlı desteğe ulaş. Eksik ya da yanlış ürünü yazman yeterli: mümkünse bir fotoğrafını da sakla, çünkü destek ekibi restoranla görüşürken isteyebilir. İnceleme aynı gün içinde sonuçlanır ve ücret, ödemeyi yaptığın yere geri yatırılır.',
      ),
      q(
        'İleri tarihli sipariş nasıl verilir?',
        'Ödeme sayfasında “İleri Tarihte Gelsin” seçeneğine dokunup gün ve saat seç. Her restoran ileri tarihli sipariş almaz.',
      ),
    ],
  },
  {
    questionGroupTitle: 'Ödeme',
    iconUrl: 'picture:faq/payment.png',
    questions: [
      q(
        'Hangi ödeme yöntemlerini kullanabilirim?',
        'Banka kartı, kredi kartı, yemek kartı, VeskoPay ve VeskoPara ile ödeyebilirsin. Bazı restoranlar kapıda ödeme de kabul eder.',
      ),
      q(
        'Kapıda ödemenin bir sınırı var mı?',
        'Evet. Sınırı aşan siparişlerde kapıda ödeme seçilemez; tutarı ödeme yöntemi sayfasında görürsün.',
      ),
      q(
        'Param ne zaman iade edilir?',
        'Kartına yapılan iadeler bankana göre birkaç iş günü sürebilir. VeskoPay ve VeskoPara iadeleri hemen hesabına geçer.',
      ),
    ],
  },
  {
    questionGroupTitle: 'VeskoPay ve VeskoPara',
    iconUrl: 'picture:faq/wallet.png',
    questions: [
      q(
        'VeskoPay nedir?',
        'Uygulamadaki cüzdanın. Para yükleyebilir, siparişini ödeyebilir ve arkadaşlarına para gönderebilirsin.',
      ),
      q(
        'VeskoPara nasıl kazanırım?',
        'Siparişin tamamlandığında restoranın kartında yazan oranda VeskoPara hesabına yatar.',
      ),
      q(
        'VeskoPara’mın süresi doluyor mu?',
        'Kazandığın VeskoPara bir yıl içinde kullanılabilir. Son kullanma tarihini VeskoPara hareketlerinde görürsün.',
      ),
    ],
  },
  {
    questionGroupTitle: 'Kampanyalar ve Kuponlar',
    iconUrl: 'picture:faq/campaigns.png',
    questions: [
      q(
        'Kupon kodumu nereye yazarım?',
        'Kampanyalar sekmesindeki “Kupon Ekle” alanına yaz. Kupon, geçerli olduğu siparişlerde ödeme sayfasında çıkar.',
      ),
      q(
        'Kampanya ile kuponu birlikte kullanabilir miyim?',
        'Hayır, bir siparişte ya bir kampanya ya da bir kupon kullanılır.',
      ),
    ],
  },
  {
    questionGroupTitle: 'Hesabım',
    iconUrl: 'picture:faq/account.png',
    questions: [
      q(
        'Telefon numaramı değiştirebilir miyim?',
        'Numaran hesabının kimliğidir, uygulamadan değiştirilemez. Canlı destek sana yardımcı olur.',
      ),
      q(
        'Hesabımı nasıl silerim?',
        'Profil, Ayarlar ve ardından “Hesabımı Sil” adımlarını izle. Cüzdanında para varsa önce onu harcaman gerekir.',
      ),
    ],
  },
  {
    questionGroupTitle: 'Canlı Destek',
    iconUrl: 'dialog',
    questions: [
      q('Destek ekibi ne zaman çalışır?', 'Her gün 09.00 ile 02.00 arasında sorularını yanıtlar.'),
    ],
  },
];
