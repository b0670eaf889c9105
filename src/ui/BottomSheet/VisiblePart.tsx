// On phones a finger on the body first pulls the sheet up to its full height, and only then scrolls.
export { Fragment as VisiblePart } from 'react';
