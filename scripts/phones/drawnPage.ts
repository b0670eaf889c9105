import { type Part, part } from './kitParts';

/** Elements without properties get none. */
type Properties = { text?: string } | null;

interface Element {
  text?: string;
  children: Element[];
}

/** What a phone draws pages with. After each change it tells the texts on the page. */
export const pageDrawer = (onDrawn: (texts: string[]) => void): Part =>
  part({
    createNode: (_tag: number, _name: string, _page: number, properties: Properties): Element => ({
      text: properties?.text,
      children: [],
    }),
    cloneNodeWithNewProps: ({ text, children }: Element, properties: Properties): Element => ({
      text: properties?.text ?? text,
      children,
    }),
    // The new children follow one by one.
    cloneNodeWithNewChildren: ({ text }: Element): Element => ({ text, children: [] }),
    cloneNodeWithNewChildrenAndProps: ({ text }: Element, properties: Properties): Element => ({
      text: properties?.text ?? text,
      children: [],
    }),
    createChildSet: (): Element[] => [],
    appendChild: (parent: Element, child: Element) => void parent.children.push(child),
    appendChildToSet: (elements: Element[], child: Element) => void elements.push(child),
    completeRoot: (_page: number, elements: Element[]) => onDrawn(elements.flatMap(textsOf)),
  });

const textsOf = ({ text, children }: Element): string[] =>
  text === undefined ? children.flatMap(textsOf) : [text];
