// Phones turn a key into a press by themselves.
export const pressableByKeys = {};
export const textPressableByKeys = {};
