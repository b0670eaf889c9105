import { createBackend } from './createBackend';
import { serve } from './server';

/** Runs the back end by itself: `npm run backend`, or with another port `PORT=5000 npm run backend`. */
async function main() {
  const port = Number(process.env.PORT ?? 4100);
  const { origin } = await serve(createBackend(), { port });
  console.log(`The back end answers at ${origin}`);
}

main().catch((error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(
    isTaken ? 'The port is in use. Choose another with PORT=5000 npm run backend.' : error,
  );
  process.exitCode = 1;
});
