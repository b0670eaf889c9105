import { useEffect, useRef } from 'react';

import { sayAloud } from './sayAloud';
import { CustomText, type CustomTextProps } from './Text';

/** Who listens to the page hears each change of it. */
export function LiveText({ children, ...text }: CustomTextProps & { children: string | number }) {
  const said = useRef(children);
  useEffect(() => {
    if (said.current !== children) sayAloud(String(children));
    said.current = children;
  }, [children]);
  return (
    <CustomText aria-live="polite" {...text}>
      {children}
    </CustomText>
  );
}
