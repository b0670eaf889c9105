import { firebase } from './firebaseLibrary';

const library = firebase?.remoteConfig;

/** Brings the newest flags. Until they are here, and without the service's settings, every flag is false. */
export async function fetchRemoteFlags(): Promise<void> {
  if (!library) return;
  const config = library.getRemoteConfig();
  await library.setDefaults(config, {});
  await library.fetch(config, 0);
  await library.activate(config);
}

export const remoteFlag = (name: string): boolean =>
  library?.getBoolean(library.getRemoteConfig(), name) ?? false;
