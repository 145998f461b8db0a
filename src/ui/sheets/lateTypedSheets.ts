import type { ComponentType } from 'react';

import { createLatePart } from '@/core/latePart';

import type { TypedSheetsProps } from './TypedSheets';

/** Supplied by the app, as the store's sheets are among them. */
export const lateTypedSheets =
  createLatePart<ComponentType<Pick<TypedSheetsProps, 'onChange'>>>('typed bottom sheets');
