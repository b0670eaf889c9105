import type { Picture } from './picture.types';
import { sharpen } from './sharpen';

const files = {
  checkout_loading: require('../../assets/images/checkout_loading.png'),
  onboarding_brand: require('../../assets/images/onboarding_brand.png'),
  onboarding_brand_2: require('../../assets/images/onboarding_brand_2.png'),
  station: require('../../assets/images/station.png'),
  error: require('../../assets/images/error.png'),
  search_icon_bg: require('../../assets/images/search_not_found_icon_bg.png'),
  search_icon_bg_blue: require('../../assets/images/not_found_icon_bg_blue.png'),
  hosgeldin: require('../../assets/images/hosgeldin.png'),
  parayukle: require('../../assets/images/parayukle.png'),
  paratransferi: require('../../assets/images/paratransferi.png'),
  kartolustur: require('../../assets/images/kartolustur.png'),
  qrileode: require('../../assets/images/qrileode.png'),
  verification_steps: require('../../assets/images/verification_steps.png'),
  generate_code: require('../../assets/images/generate_code.png'),
  contact: require('../../assets/images/contact.png'),
  earn_vp: require('../../assets/images/earn_vp.png'),
  earn_vp_frame: require('../../assets/images/earn_vp_frame.png'),
  icon_background: require('../../assets/images/icon_background.png'),
  noImage: require('../../assets/images/noImage.png'),
  emoney_logo: require('../../assets/images/emoney_logo.png'),
};

sharpen(files);

export type ImageName = keyof typeof files;

/** The larger pictures of the app by name. */
export const images: Record<ImageName, Picture> = files;
