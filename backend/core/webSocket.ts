import { createHash } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';

/** Joined to the caller's key, as the protocol has it, this proves that the answer is no stored one. */
const PROOF = '258EAFA5-E914-47DA-95CA-C5AB0DC85B11';

enum Opcode {
  Text = 1,
  Close = 8,
  Ping = 9,
  Pong = 10,
}

export interface TextSocket {
  send: (text: string) => void;
  close: () => void;
}

/**
 * Turns a request into a connection that carries texts both ways. It knows only what this back end's callers
 * send: whole texts of up to 64 KB.
 */
export function acceptWebSocket(
  { headers }: IncomingMessage,
  socket: Duplex,
  listen: (socket: TextSocket) => (text: string) => void,
): void {
  const proof = createHash('sha1').update(`${headers['sec-websocket-key']}${PROOF}`);
  socket.write(
    [
      'HTTP/1.1 101 Switching Protocols',
      'Upgrade: websocket',
      'Connection: Upgrade',
      `Sec-WebSocket-Accept: ${proof.digest('base64')}`,
      '\r\n',
    ].join('\r\n'),
  );
  const send = (opcode: Opcode, payload: Buffer) => socket.write(frameOf(opcode, payload));
  const onText = listen({
    send: (text) => send(Opcode.Text, Buffer.from(text)),
    close: () => socket.end(frameOf(Opcode.Close, Buffer.alloc(0))),
  });

  let received = Buffer.alloc(0);
  socket.on('data', (chunk: Buffer) => {
    received = Buffer.concat([received, chunk]);
    for (let frame = readFrame(received); frame; frame = readFrame(received)) {
      received = received.subarray(frame.length);
      if (frame.opcode === Opcode.Text) onText(frame.payload.toString('utf8'));
      if (frame.opcode === Opcode.Ping) send(Opcode.Pong, frame.payload);
      if (frame.opcode === Opcode.Close) socket.end(frameOf(Opcode.Close, frame.payload));
    }
  });
  socket.on('error', () => socket.destroy());
}

const WHOLE = 0x80;
const TWO_BYTES = 126;

function frameOf(opcode: Opcode, payload: Buffer): Buffer {
  const { length } = payload;
  const head = length < TWO_BYTES ? [length] : [TWO_BYTES, Math.floor(length / 256), length % 256];
  return Buffer.concat([Buffer.from([WHOLE | opcode, ...head]), payload]);
}

/** The first frame of what has come, if it is complete. Callers mask theirs with four bytes. */
function readFrame(data: Buffer) {
  if (data.length < 6) return undefined;
  const isLong = (data[1]! & 0x7f) === TWO_BYTES;
  const size = isLong ? data.readUInt16BE(2) : data[1]! & 0x7f;
  const maskAt = isLong ? 4 : 2;
  const length = maskAt + 4 + size;
  if (data.length < length) return undefined;
  const mask = data.subarray(maskAt, maskAt + 4);
  const payload = data.subarray(maskAt + 4, length).map((byte, index) => byte ^ mask[index % 4]!);
  return { opcode: data[0]! & 0x0f, payload: Buffer.from(payload), length };
}
