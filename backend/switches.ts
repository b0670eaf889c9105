import { accountSwitches } from './accounts/accountSwitches';
import { cartSwitches } from './carts/cartSwitches';
import type { Backend } from './createBackend';
import { Refusal } from './core/call';
import { dayOf } from './core/clock';
import type { Fields } from './core/fields';
import { helpSwitches } from './help/helpSwitches';
import { orderSwitches } from './orders/orderSwitches';
import { storeSwitches } from './stores/storeSwitches';
import { tenantSwitches } from './tenant/tenantSwitches';
import { walletSwitches } from './wallet/walletSwitches';

/** Paths under this prefix change the world for a test. The server listens on this machine only. */
export const SWITCH_PREFIX = '_test/';

type Switch = (backend: Backend, body: Fields) => unknown;

const switches: Record<string, Switch> = {
  /** Sets the time, {"now": "2027-03-01T12:00:00Z"}, moves it on, {"advance": 60000}, or sets the day alone. */
  clock: ({ world }, body) => {
    if (body.has('now')) world.clock.set(Date.parse(body.text('now')));
    if (body.has('date')) {
      world.clock.advance(Date.parse(body.text('date')) - Date.parse(dayOf(world.clock.now())));
    }
    world.clock.advance(body.number('advance') ?? 0);
    return new Date(world.clock.now()).toISOString();
  },

  /**
   * Fails, delays or breaks the next calls of a path: {"path", "times", "delay", "answerDelay", "status", "body",
   * "hangUp", "loseAnswer", "doneLater"}.
   */
  fault: ({ faults }, body) => {
    faults.add({
      path: body.text('path'),
      times: body.number('times') ?? 1,
      delay: body.number('delay'),
      answerDelay: body.number('answerDelay'),
      status: body.number('status'),
      body: body.has('body') ? body.record('body').all() : undefined,
      hangUp: body.flag('hangUp'),
      loseAnswer: body.flag('loseAnswer'),
      doneLater: body.number('doneLater'),
      text: 'text' in body.all() ? body.text('text') : undefined,
      nullEntries: body.flag('nullEntries'),
    });
  },

  'clear-faults': ({ faults }) => faults.clear(),

  /** Closes or opens the service: {"open": false}. */
  service: ({ world }, body) => {
    world.tenant.serverStatus = body.flag('open')
      ? { moveOnNextStep: true }
      : {
          moveOnNextStep: false,
          popupInformation: {
            header: 'Kısa bir mola',
            content: 'Bakım çalışması yapıyoruz. Birazdan buradayız.',
          },
        };
  },

  /** The latest SMS or e-mail: {"to": "+905550001122"}. */
  'latest-message': ({ world }, body) => world.outbox.latest(body.text('to')),

  'expire-tokens': ({ world }) => world.sessions.expireAll(),

  ...accountSwitches,
  ...tenantSwitches,
  ...storeSwitches,
  ...cartSwitches,
  ...orderSwitches,
  ...walletSwitches,
  ...helpSwitches,
};

export function turnSwitch(backend: Backend, path: string, body: Fields): unknown {
  const turn = switches[path.slice(SWITCH_PREFIX.length)];
  if (!turn) throw new Refusal(404, { message: 'UnknownSwitch' });
  return turn(backend, body);
}
