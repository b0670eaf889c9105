import { constants } from '#/services/constants';

/** The picture is as wide as the screen. */
export const PRODUCT_IMAGE_HEIGHT = constants.width / 2.16;

/** Of the bar at the top, without the room that the phone's own signs take. */
export const HEADER_HEIGHT = 44;
