import { createMMKV } from 'react-native-mmkv';

/** The device's plain store: synchronous, and kept across launches and updates. */
export const keyValueStore = createMMKV();
