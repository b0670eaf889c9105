// Map pins. Their tip is the middle of the lower edge, which is the point that a map holds on to.
import { pinShape } from './marks';
import { white } from './palette';
import { dot, fill, glyph, group, line, punched } from './svg';

export const fork = (color: string, width: number) =>
  line(
    'M6 2.75V7.5C6 9.3 7.3 10.5 8.75 10.5C10.2 10.5 11.5 9.3 11.5 7.5V2.75M8.75 2.75V21.25',
    color,
    width,
  );

export const knife = (color: string, width: number) =>
  line('M17.75 21.25V2.75C15.6 4 14.5 7 14.5 10.25C14.5 12.6 15.6 13.75 17.75 13.75', color, width);

export const forkAndKnife = (color: string, width: number) =>
  fork(color, width) + knife(color, width);

const shadow = 'stroke="#333333" stroke-opacity="0.18" stroke-width="2"';

/** A pin with a white rim that carries a sign; `width` by 1.26 times `width`. */
function pin(width: number, color: string, sign: string) {
  const scale = width / 100;
  const body =
    group(fill(pinShape, white, shadow), { x: 1, y: 1, scale: 0.98 }) +
    group(fill(pinShape, color), { x: 8, y: 8, scale: 0.84 });
  return { width, height: Math.round(width * 1.26), content: group(body + sign, { scale }) };
}

const sign = (name: string) => glyph(`${name}-bold`, 25, 25, 50, white);
const meal = group(forkAndKnife(white, 2.4), { x: 24, y: 24, scale: 2.15 });

/** The selected form is larger and shows its sign in the pin's colour on a white disc. */
function selected(color: string, name?: string) {
  const inner = name
    ? glyph(`${name}-bold`, 28, 28, 44, color)
    : group(forkAndKnife(color, 2.6), { x: 27.5, y: 27.5, scale: 1.85 });
  return pin(54, color, dot(50, 50, 31, white) + inner);
}

const open = '#E91D34';
const special = '#FF8A30';
const later = '#1A73E8';

export const pins = {
  restaurant_is_open: pin(40, open, meal),
  restaurant_closed: pin(40, '#999999', meal),
  promotional_restaurant: pin(40, special, sign('star')),
  futures_restaurants: pin(40, later, sign('clock-circle')),
  selected_restaurant: selected(open),
  selected_promotional_restaurant: selected(special, 'star'),
  selected_futures_restaurant: selected(later, 'clock-circle'),
  map_pin: pin(32, '#999999', dot(50, 50, 14, white)),
  restaurant_marker: pin(44, open, sign('shop')),
  address_marker: pin(44, '#333333', glyph('home-2-bold', 23, 21, 54, white)),
  courier_marker: pin(48, later, glyph('scooter-bold', 22, 22, 56, white)),
  markerIcon: {
    width: 36,
    height: 36,
    content: group(punched(fill(pinShape, open), dot(50, 49, 17, white), 100, 126), {
      x: 3.7,
      y: 0,
      scale: 36 / 126,
    }),
  },
};
