import type { Picture } from './picture.types';

/** Phones choose among the densities of a picture by themselves. */
export const sharpen = (files: Record<string, Picture>): void => void files;
