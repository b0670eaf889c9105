interface CurlRequest {
  url: string;
  method: string;
  headers?: Record<string, unknown>;
  data?: unknown;
}

const digits = (value: number, length = 2) => String(value).padStart(length, '0');

/** A recorded time on this device's clock; "long" puts the date in front. */
export function diagnosticFormatDate(time: string, format: string): string {
  const date = new Date(time);
  const clock = [date.getHours(), date.getMinutes(), date.getSeconds()].map((part) => digits(part));
  const text = `${clock.join(':')}.${digits(date.getMilliseconds(), 3)}`;
  if (format !== 'long') return text;
  return `${digits(date.getDate())}/${digits(date.getMonth() + 1)}/${date.getFullYear()} - ${text}`;
}

/** A command line that repeats the request. Pasted into a shell, every recorded text stays a text. */
export function generateCurl({ url, method, headers = {}, data }: CurlRequest): string {
  const headerParts = Object.entries(headers)
    .filter(([name]) => name.toLowerCase() !== 'authorization')
    .map(([name, value]) => ` -H ${doubleQuoted(`${name}: ${value}`)}`);
  const body = typeof data === 'string' ? data : (JSON.stringify(data) ?? '');
  return [
    `curl -X ${method} ${doubleQuoted(url)}`,
    ...headerParts,
    body && ` -d '${body.replaceAll("'", "'\\''")}'`,
  ].join('');
}

const doubleQuoted = (text: string) => `"${text.replace(/["$`\\]/g, '\\$&')}"`;
