/** The words of the live-support window. They follow the conversation's language, not the app's. */
export const chatTexts = {
  tr: {
    header: 'Canlı Destek',
    hint: 'Lütfen bir mesaj yazınız..',
    closing: 'Görüşmeyi sonlandırmak istediğine emin misin?',
    yes: 'Evet',
    no: 'Hayır',
  },
  en: {
    header: 'Live Support',
    hint: 'Please write a message..',
    closing: 'Are you sure you want to end the chat?',
    yes: 'Yes',
    no: 'No',
  },
  ar: {
    header: 'الدعم المباشر',
    hint: 'يرجى كتابة رسالة..',
    closing: 'هل أنت متأكد أنك تريد إنهاء المحادثة؟',
    yes: 'نعم',
    no: 'لا',
  },
};

export type ChatLanguage = keyof typeof chatTexts;

export const isChatLanguage = (language: string | undefined): language is ChatLanguage =>
  language !== undefined && Object.hasOwn(chatTexts, language);
