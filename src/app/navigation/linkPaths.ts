import { linkTable } from './linkTable';

/** Pages of the web site that the start page follows by itself. */
const START_PATHS = ['email-verification', 'help-center'];

interface Entry {
  path?: string;
  screens?: object;
}

const patternsOf = (screens: object): string[] =>
  Object.values(screens).flatMap((entry: string | Entry) => {
    if (typeof entry === 'string') return entry;
    const { path, screens: inner = {} } = entry;
    return [path ?? [], patternsOf(inner).map((one) => (path ? `${path}/${one}` : one))].flat();
  });

/**
 * The paths of web addresses that phones open in the app: whole ones, and beginnings that end with "/". All others of
 * the same sites, as the operator's notices, stay in the browser.
 */
export const linkPaths = (): string[] =>
  [...patternsOf(linkTable.screens), ...START_PATHS]
    .filter((pattern) => pattern !== '*')
    .map((pattern) => `/${pattern.replace(/:.*/, '')}`);
