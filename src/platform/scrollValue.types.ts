import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ScrollListener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
