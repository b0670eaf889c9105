import { buildBrowserApp } from '../scripts/browserApp';

/** Builds the app once for all journeys. */
export default () => buildBrowserApp();
