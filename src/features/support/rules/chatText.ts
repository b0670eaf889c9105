/** A piece of a line that looks the same throughout. */
interface ChatSpan {
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  /** A web page, an e-mail address or a telephone number. */
  link?: string;
}

export interface ChatLine {
  spans: ChatSpan[];
  /** Before an item of a list: "•", or its number. */
  bullet?: string;
}

const BOLD = ['b', 'strong', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const ITALIC = ['i', 'em'];
const BLOCKS = ['p', 'div', 'br', 'ul', 'ol', 'li', 'tr', ...BOLD.slice(2)];
/** What stands in these is no text. */
const HIDDEN = ['script', 'style', 'title'];
const SAFE_LINK = /^(https?:|mailto:|tel:)/i;
const TAG = /<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^>"'])*)>|<!--[\s\S]*?-->/gi;

/**
 * Reads a message of the chat server, which may hold markdown or HTML. Only what is known here has an effect; of
 * everything else the text stays, and nothing that it holds is ever run.
 */
export function readChatText(source: string): ChatLine[] {
  const lines: ChatLine[] = [{ spans: [] }];
  const open: string[] = [];
  const counters: number[] = [];
  let link: string | undefined;

  const isIn = (names: string[]) => names.some((name) => open.includes(name));
  const write = (raw: string) => {
    const text = decoded(raw).replace(/\s+/g, ' ');
    const line = lines.at(-1);
    if (!line || !text || isIn(HIDDEN) || (!text.trim() && line.spans.length === 0)) return;
    line.spans.push({ text, isBold: isIn(BOLD), isItalic: isIn(ITALIC), link });
  };
  const breakLine = (bullet?: string) => {
    if (lines.at(-1)?.spans.length === 0) lines.pop();
    lines.push({ spans: [], bullet });
  };

  const html = withoutMarkdown(source);
  let readUntil = 0;
  for (const { 0: tag, 1: slash, 2: tagName = '', 3: attributes = '', index } of html.matchAll(
    TAG,
  )) {
    write(html.slice(readUntil, index));
    readUntil = index + tag.length;
    const name = tagName.toLowerCase();
    const isEnd = slash === '/';

    if (name === 'a') link = isEnd ? undefined : linkIn(attributes);
    if (name === 'ol' || name === 'ul') {
      if (isEnd) counters.pop();
      else counters.push(name === 'ol' ? 0 : NaN);
    }
    if (name === 'li' && !isEnd) {
      const count = (counters.pop() ?? NaN) + 1;
      counters.push(count);
      breakLine(Number.isNaN(count) ? '•' : `${count}.`);
    } else if (BLOCKS.includes(name)) {
      breakLine();
    }
    if (!isEnd) open.push(name);
    else if (open.includes(name)) open.splice(open.lastIndexOf(name), 1);
  }
  write(html.slice(readUntil));
  return lines.filter(({ spans }) => spans.length > 0);
}

const withoutMarkdown = (source: string) =>
  source
    .replace(/^[ \t]*[-*•][ \t]+(.+)$/gm, '<ul><li>$1</li></ul>')
    .replace(/^[ \t]*#{1,6}[ \t]+(.+)$/gm, '<h3>$1</h3>')
    .replace(/\*\*(\S(?:[^\n]*?\S)?)\*\*/g, '<b>$1</b>')
    .replace(/(^|[^\w*])\*([^\s*](?:[^*\n]*[^\s*])?)\*(?![\w*])/g, '$1<i>$2</i>')
    .replace(/\[([^\]\n]+)\]\(([^\s()"]+)\)/g, '<a href="$2">$1</a>')
    .replace(/\n/g, '<br>');

function linkIn(attributes: string): string | undefined {
  const [, double, single] = /\bhref\s*=\s*(?:"([^"]*)"|'([^']*)')/i.exec(attributes) ?? [];
  const address = decoded(double ?? single ?? '').trim();
  return SAFE_LINK.test(address) ? address : undefined;
}

const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: ' ',
};

const decoded = (text: string) =>
  text.replace(/&(?:#(\d{1,6})|#x([\da-f]{1,5})|(\w+));/gi, (entity, decimal, hex, name) => {
    if (name) return ENTITIES[String(name).toLowerCase()] ?? entity;
    return String.fromCodePoint(decimal ? Number(decimal) : parseInt(hex, 16));
  });
