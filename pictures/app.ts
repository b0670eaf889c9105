// What the phone itself shows of the app: its icon, launch picture, notification sign and the browser's tab.
import { appMark, appMarkOn } from './marks';
import { red, redLight, white } from './palette';
import { savePng } from './render';
import { box, clipped, dot, group, svg } from './svg';

const whitePin = (size: number, height: number) => {
  const scale = height / 126;
  return group(appMarkOn(white, red), { x: size / 2 - 50 * scale, y: (size - height) / 2, scale });
};

const ground = (size: number) =>
  clipped(
    box(0, 0, size, size, 0, red) + dot(size * 0.82, size * 0.12, size * 0.46, redLight),
    box(0, 0, size, size, 0, white),
  );

const icon = svg(1024, 1024, ground(1024) + whitePin(1024, 640));

// Android shows the inner two thirds at most, in whatever shape the phone likes.
const adaptive = svg(1024, 1024, ground(1024) + whitePin(1024, 440));
const adaptiveMono = svg(
  1024,
  1024,
  group(appMark(white), { x: 512 - (50 * 440) / 126, y: 292, scale: 440 / 126 }),
);

const notification = svg(96, 96, group(appMark(white), { x: 14, y: 5, scale: 86 / 126 }));

const favicon = svg(64, 64, group(appMark(red), { x: 7, y: 0.5, scale: 0.5 }));

/** The first frame of the start animation, so that one follows the other unseen. */
const launch = svg(300, 300, group(appMarkOn(white, red), { x: 85, y: 62.2, scale: 1.3 }));

export async function drawAppPictures() {
  await Promise.all([
    savePng('src/assets/app/icon.png', icon, 1024),
    savePng('src/assets/app/adaptive-icon.png', adaptive, 1024),
    savePng('src/assets/app/adaptive-icon-monochrome.png', adaptiveMono, 1024),
    savePng('src/assets/app/notification-icon.png', notification, 96),
    savePng('src/assets/app/favicon.png', favicon, 64),
    savePng('src/assets/app/splash.png', launch, 900),
  ]);
}
