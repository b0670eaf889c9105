import { fed } from './feed';

export const fetchRemoteFlags = async (): Promise<void> => undefined;

export const remoteFlag = (name: string): boolean => {
  const flags = fed('remoteFlags');
  return typeof flags === 'object' && flags !== null && Reflect.get(flags, name) === true;
};
