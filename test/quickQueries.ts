import { configure, getConfig } from '@testing-library/dom';

// Whoever waits for a part asks for it again with each change, and the page would be printed for every try that
// fails. The last one still prints it.
const { getElementError } = getConfig();
const elementError: typeof getElementError = (message, container) => {
  const error = Reflect.get(getConfig(), '_disableExpensiveErrorDiagnostics')
    ? Object.assign(new Error(message ?? ''), { name: 'TestingLibraryElementError' })
    : getElementError(message, container);
  // The line of the test comes first, not this one.
  Error.captureStackTrace(error, elementError);
  return error;
};
configure({ getElementError: elementError });

// For one element's style the test environment goes through all rules, and again for each element around it; every
// question by role asks for thousands. But nothing looks different until the page changes, and what is dressed alike,
// in a parent that is, looks alike: one double tells it for all.
const workOut = window.getComputedStyle.bind(window);
const looks = new Map<string, CSSStyleDeclaration>();
let seen = new WeakMap<Element, CSSStyleDeclaration>();
const forget = () => (seen = new WeakMap());
const changes = new MutationObserver(forget);
changes.observe(document, { subtree: true, childList: true, attributes: true });

window.getComputedStyle = (element) => {
  if (changes.takeRecords().length > 0) forget();
  const look = seen.get(element) ?? lookOf(element);
  seen.set(element, look);
  return look;
};

function lookOf(element: Element): CSSStyleDeclaration {
  const { parentElement: parent } = element;
  const around = parent?.getAttribute('class') ?? '';
  const visibility = parent ? window.getComputedStyle(parent).visibility : '';
  const own = ['class', 'style', 'hidden'].map((name) => element.getAttribute(name));
  // Each tinted picture has a filter of its own.
  const dress = [element.tagName, ...own, around, visibility].join('|').replace(/url\(#.*?\)/, '');

  const known = looks.get(dress);
  if (known) return known;
  const frame = document.createElement('div');
  frame.className = around;
  frame.style.visibility = visibility;
  const double = element.cloneNode() as Element;
  frame.append(double);
  const look = workOut(double);
  looks.set(dress, look);
  return look;
}
