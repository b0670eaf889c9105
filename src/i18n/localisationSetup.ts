import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';

import { englishAlone } from './englishAlone';
import { tr } from './tr';

/**
 * Sets the text lookup up when this module is first loaded. The tables come with the app's code, so
 * texts can be looked up right after, even by lists that are built while their module loads.
 */
void i18next.use(initReactI18next).init({
  lng: 'tr',
  fallbackLng: ['tr', 'en'],
  load: 'languageOnly',
  resources: { tr: { translation: tr }, en: { translation: englishAlone } },
  initAsync: false,
  // Keys and texts hold both "." and ":", and a text that is looked up again must come back whole.
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false },
  showSupportNotice: false,
});
