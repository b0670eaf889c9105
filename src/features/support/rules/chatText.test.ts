import { readChatText } from './chatText';

/** Lines as text, with what is special about each piece in brackets. */
const read = (source: string) =>
  readChatText(source).map(({ spans, bullet }) =>
    [
      ...(bullet ? [`${bullet} `] : []),
      ...spans.map(({ text, isBold, isItalic, link }) => {
        const marks = [isBold && 'b', isItalic && 'i', link].filter(Boolean);
        return marks.length > 0 ? `[${marks.join(' ')}:${text}]` : text;
      }),
    ].join(''),
  );

it.each([
  ['plain text', 'Merhaba\ndünya', ['Merhaba', 'dünya']],
  ['bold and italic', '**Kart:** *hemen* 5 * 3 * 2', ['[b:Kart:] [i:hemen] 5 * 3 * 2']],
  ['lists of markdown', 'Süre:\n- bir\n- iki', ['Süre:', '• bir', '• iki']],
  ['lists of HTML', '<ol><li>a<li>b</ol><ul><li>c</li></ul>d', ['1. a', '2. b', '• c', 'd']],
  [
    'links',
    '[yardım](https://a.b/c_d_e) <a href="tel:123">ara</a>',
    ['[https://a.b/c_d_e:yardım] [tel:123:ara]'],
  ],
  ['links that could run code', '[x](javascript:alert) <a href="javascript:x()">y</a>', ['x y']],
  ['tags that nobody knows', '<video src=x onerror="a>b">iyi</video><img src=x>', ['iyi']],
  ['scripts', '<p>bir<script>alert("<b>")</script></p><!-- gizli -->', ['bir']],
  [
    'signs that are no tags',
    '3 < 5 &amp; &#39;&ccedil;&#39; > 2 &lt;b&gt;',
    ["3 < 5 & '&ccedil;' > 2 <b>"],
  ],
  ['headings', '# Başlık\n<h2>Alt</h2>metin', ['[b:Başlık]', '[b:Alt]', 'metin']],
])('reads %s', (_, source, lines) => expect(read(source)).toEqual(lines));
