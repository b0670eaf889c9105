/** A dish in colour, for stories of components that show pictures from the back end. */
export const dishPicture = svg(`
  <rect width="320" height="200" fill="#f6c453"/>
  <circle cx="160" cy="100" r="78" fill="#fffdf7"/>
  <circle cx="160" cy="100" r="56" fill="#c8402f"/>
  <circle cx="142" cy="84" r="15" fill="#f2e3b3"/>
  <circle cx="182" cy="98" r="17" fill="#f2e3b3"/>
  <circle cx="150" cy="122" r="13" fill="#5c9b45"/>`);

function svg(shapes: string): string {
  const text = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 200">${shapes}</svg>`;
  return `data:image/svg+xml;base64,${btoa(text)}`;
}
