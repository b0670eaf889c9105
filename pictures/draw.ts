// Draws every picture of the app and of the local back end from the open icon sets and our own drawings:
// npm run draw, or npm run draw icons for one group.
import { drawAnimations } from './animations';
import { drawAppPictures } from './app';
import { drawBackendPictures } from './backend';
import { writeCountries } from './countries';
import { drawIcons } from './icons';
import { drawImages } from './images';

const groups = {
  icons: drawIcons,
  images: drawImages,
  animations: drawAnimations,
  app: drawAppPictures,
  countries: writeCountries,
  backend: drawBackendPictures,
};

async function draw(names: string[]) {
  for (const [name, run] of Object.entries(groups)) {
    if (names.length === 0 || names.includes(name)) {
      await run();
      console.log(`${name} drawn`);
    }
  }
}

void draw(process.argv.slice(2));
