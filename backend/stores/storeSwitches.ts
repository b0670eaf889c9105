import type { Backend } from '../createBackend';
import { refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { PAYMENT_METHODS } from './paymentMethods';
import { crowdOf, type Shop } from './shops';

export const storeSwitches = {
  /** Changes any field of a `Shop`: {"id", "status": 3}. "paymentMethods" is a list of their codes. */
  store: ({ world }: Backend, body: Fields) => {
    const { id, ...changes } = body.all();
    const shop = world.stores.find(String(id)) ?? refuse(404, 'StoreNotFound');
    if (Object.keys(changes).some((name) => !isChangeable(name))) refuse(400, 'UnknownField');
    Object.assign(shop, changes);
    if (body.has('paymentMethods')) {
      const codes = body.texts('paymentMethods');
      shop.paymentMethods = PAYMENT_METHODS.filter(({ code }) => codes.includes(code));
    }
  },

  /** Fills Kızılay with so many more restaurants: {"restaurants": 300}. */
  crowd: ({ world }: Backend, body: Fields) => {
    world.stores.shops.push(...crowdOf(body.number('restaurants') ?? 300));
  },

  /** Puts a page together anew: {"page": "login-split", "codes": [1, 99]}. */
  widgets: ({ world }: Backend, body: Fields) => {
    world.stores.widgetPages.set(body.text('page'), body.texts('codes').map(Number));
  },
};

const CHANGEABLE: Record<Exclude<keyof Shop, 'id' | 'brand'>, true> = {
  name: true,
  address: true,
  latitude: true,
  longitude: true,
  channels: true,
  status: true,
  isActive: true,
  deliveryRadius: true,
  deliveryMinutes: true,
  minimumBasketAmount: true,
  serviceFee: true,
  averagePoint: true,
  totalComment: true,
  isPopular: true,
  isNew: true,
  isGourmet: true,
  campaignText: true,
  paymentMethods: true,
  hours: true,
  hasNoPicture: true,
  isListedForEachChannel: true,
};

const isChangeable = (name: string) => Object.hasOwn(CHANGEABLE, name);
