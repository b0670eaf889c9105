// Turns drawings into files: PNG in the three densities that phones ask for, WebP for wide pictures.
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';

const ROOT = path.join(__dirname, '..');
const FONTS = path.join(ROOT, 'node_modules/@expo-google-fonts/plus-jakarta-sans');

function pixels(drawing: string, width: number) {
  return new Resvg(drawing, {
    fitTo: { mode: 'width', value: width },
    font: {
      loadSystemFonts: false,
      defaultFontFamily: 'Plus Jakarta Sans',
      fontFiles: ['500Medium', '700Bold', '800ExtraBold'].map((face) =>
        path.join(FONTS, face, `PlusJakartaSans_${face}.ttf`),
      ),
    },
  })
    .render()
    .asPng();
}

/** Writes a file of the repository, its folder too where it is missing. */
export async function save(file: string, content: string | Buffer) {
  const target = path.join(ROOT, file);
  await mkdir(path.dirname(target), { recursive: true });
  await writeFile(target, content);
}

export const png = (drawing: string, width: number) =>
  sharp(pixels(drawing, width))
    .png({ palette: true, quality: 100, effort: 10, dither: 0 })
    .toBuffer();

export async function savePng(file: string, drawing: string, width: number) {
  await save(file, await png(drawing, width));
}

export async function saveWebp(file: string, drawing: string, width: number) {
  await save(
    file,
    await sharp(pixels(drawing, width))
      .webp({ quality: 84, smartSubsample: true, effort: 6 })
      .toBuffer(),
  );
}

/**
 * Writes name.png, name@2x.png and name@3x.png. The first one gives the picture its natural size.
 * A picture that some screens draw larger than that gets the pixels for `sharpAt` in the other two.
 */
export async function saveDensities(
  file: string,
  drawing: string,
  width: number,
  sharpAt: number = width,
) {
  await Promise.all([
    savePng(`${file}.png`, drawing, width),
    savePng(`${file}@2x.png`, drawing, 2 * sharpAt),
    savePng(`${file}@3x.png`, drawing, 3 * sharpAt),
  ]);
}
