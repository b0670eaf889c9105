import { env } from '#/services/env';

/**
 * Legal notices, whose wording is the operator's and comes with the build. A build without them says
 * in plain words what they are about.
 */
export const notices = {
  paymentServices:
    env.PAYMENT_SERVICES_NOTICE ||
    'Ödeme ve elektronik para hizmetleri, lisanslı bir elektronik para ve ödeme kuruluşu tarafından sunulmaktadır. Morvanta bu kuruluşun temsilcisi olarak hareket etmektedir.',
  commercialMessages:
    env.COMMERCIAL_MESSAGES_NOTICE ||
    'Kişisel verilerin, sana ticari elektronik ileti gönderilmesi amacıyla Morvanta tarafından işlenmektedir.',
  profileConsent:
    env.PROFILE_CONSENT_NOTICE ||
    'Cinsiyet, doğum tarihi ve takım bilgilerini yukarıda paylaşarak bu bilgilerin işlenmesine açık rıza vermiş olursun.',
  dataRetention:
    env.DATA_RETENTION_NOTICE ||
    'Hesabına ait veriler, ödeme hizmetleri ve suç gelirlerinin aklanmasının önlenmesi mevzuatı gereğince saklanmaya devam edecektir.',
};
