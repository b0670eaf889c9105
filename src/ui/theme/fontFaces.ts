// Phones carry the font's faces in the app package: the font plugin in app.config.ts puts them there.
export {};
