/**
 * The page on which a card's owner confirms a payment. Both buttons end it with the message that the app
 * waits for; only the first one tells the bank. So the app cannot take the message for the bank's word.
 */
export function bankPage(amount: number, confirmAddress: string): string {
  const question = amount
    ? `${lira(amount)} tutarındaki ödemeyi onaylıyor musun?`
    : 'Kartının doğrulanmasını onaylıyor musun?';
  return asAscii(`<!doctype html>
<html lang="tr">
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Örnek Banka</title>
<style>
body { font-family: sans-serif; margin: 48px 24px; color: #1f2933; text-align: center; }
button { display: block; width: 100%; margin-top: 16px; padding: 16px; border: 0; border-radius: 8px;
  font-size: 16px; background: #e4e7eb; }
#confirm { background: #0b6e4f; color: #fff; }
</style>
</head>
<body>
<h1>Örnek Banka</h1>
<p>${question}</p>
<button id="confirm">Onayla</button>
<button id="refuse">Reddet</button>
<script>
const finish = () => window.ReactNativeWebView.postMessage('mv-3d-recieved');
document.getElementById('refuse').onclick = finish;
const headers = { 'content-type': 'application/json' };
document.getElementById('confirm').onclick = () =>
  fetch(${JSON.stringify(confirmAddress)}, { method: 'POST', headers }).then(finish);
</script>
</body>
</html>
`);
}

const lira = (kurus: number) => `${(kurus / 100).toFixed(2).replace('.', ',')} TL`;

/** The app reads the page byte by byte, so it may hold plain ASCII only. */
const asAscii = (html: string) =>
  html.replace(/[^\0-\x7f]/g, (letter) => `&#${letter.codePointAt(0)};`);
