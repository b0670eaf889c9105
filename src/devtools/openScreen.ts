// Phones are held in a hand: nothing outside the app opens its screens. The browser's twin does.
export {};
