import { TouchableOpacity } from 'react-native';

/** What pays, sends or deletes. Phones need no more than the guard against stray taps. */
export const FinalTouchable = TouchableOpacity;

export const holdFinalPresses: (time: number) => void = () => undefined;
