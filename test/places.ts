// Where people stand in tests. The local back end has restaurants around Kızılay.

export const KIZILAY = { latitude: 39.9208, longitude: 32.8541 };
/** Nobody delivers there. */
export const BATIKENT = { latitude: 39.9683, longitude: 32.7302 };
export const KADIKOY = { latitude: 40.9903, longitude: 29.0291 };
