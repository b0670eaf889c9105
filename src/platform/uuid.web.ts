/** A version 4 UUID. `crypto.randomUUID` exists only on secure pages, and a phone may test over plain HTTP. */
export function newUuid(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  return Array.from(bytes, (byte, index) => {
    const value = index === 6 ? (byte & 0x0f) | 0x40 : index === 8 ? (byte & 0x3f) | 0x80 : byte;
    const dash = [4, 6, 8, 10].includes(index) ? '-' : '';
    return dash + value.toString(16).padStart(2, '0');
  }).join('');
}
