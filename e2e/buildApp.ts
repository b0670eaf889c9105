import { exportApp } from '../scripts/export';
import { developmentSettings } from '../scripts/settings';

/** Where the built browser app lies. */
export const APP_FOLDER = 'build/web';

/** Builds the app once for all journeys. KEEP_BUILD=1 uses the last one again. */
export default function buildApp() {
  if (process.env.KEEP_BUILD) return;
  // The journeys' back end serves the app itself, so the two share an address.
  if (!exportApp(['web'], APP_FOLDER, developmentSettings('/'))) {
    throw new Error('The app could not be built for the browser.');
  }
}
