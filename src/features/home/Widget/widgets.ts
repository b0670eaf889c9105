import type { ComponentType } from 'react';

import type { WidgetProps } from './widgetProps';

/** The component of each `WidgetCodeEnum`. Entries of a page that have none here are left out. */
export const widgets: Partial<Record<number, ComponentType<WidgetProps>>> = {};
