import { test as base } from '@playwright/test';
import path from 'node:path';

import { type Backend, createBackend } from '../backend/createBackend';
import { serve } from '../backend/server';
import { APP_FOLDER } from './buildApp';

interface Journey {
  /** A back end for this journey alone, whose world the test may read and change. */
  backend: Backend;
}

/** A journey through the built app, in a page of its own against a back end of its own. */
export const test = base.extend<Journey>({
  // eslint-disable-next-line no-empty-pattern -- the runner demands a pattern here
  backend: async ({}, use) => use(createBackend()),

  baseURL: async ({ backend }, use) => {
    const server = await serve(backend, { app: path.resolve(APP_FOLDER) });
    await use(server.origin);
    await server.close();
  },
});

export { expect } from '@playwright/test';
