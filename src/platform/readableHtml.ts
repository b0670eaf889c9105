import { READING_FONTS } from './readingFonts';

/** Puts something at the front of a page's head, where the page's own settings and styles still win. */
export const inHead = (html: string, addition: string): string =>
  /<head[\s>]/i.test(html)
    ? html.replace(/<head[^>]*>/i, (tag) => tag + addition)
    : addition + html;

/**
 * The server's documents are often bare fragments. Without a viewport a phone would draw them as wide as a
 * desktop page.
 */
export const readableHtml = (html: string): string => inHead(html, READING_SETTINGS);

const READING_SETTINGS = `<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  ${READING_FONTS}
  body { margin: 0; padding-bottom: 32px; font: 14px/1.5 "Plus Jakarta Sans", system-ui, sans-serif; color: #333333; overflow-wrap: anywhere; }
  body > :first-child { margin-top: 0; }
  h1, h2, h3 { font-size: 18px; line-height: 1.25; }
  img, table { max-width: 100%; }
</style>`;
