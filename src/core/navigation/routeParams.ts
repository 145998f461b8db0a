import { isWayOnward } from './isRoute';

export type ParamValue = string | number | boolean | string[] | null | undefined;

/** As the router hands them over: text, or the texts of a key that stands in the link repeatedly. */
export type RouteParams = Record<string, string | string[] | null | undefined>;

const isNumeric = (text: string) => text.trim() !== '' && Number.isFinite(Number(text));

function convertParam(value: RouteParams[string]): ParamValue {
  if (typeof value !== 'string') return value;
  if (value === 'true') return true;
  if (value === 'false') return false;
  return isNumeric(value) ? Number(value) : value;
}

export const convertParams = (params: RouteParams): Record<string, ParamValue> =>
  Object.fromEntries(Object.entries(params).map(([key, value]) => [key, convertParam(value)]));

/** The text of a parameter that a screen can't do without: nothing when it is missing or empty. */
export const readText = (value: RouteParams[string]): string | undefined =>
  typeof value === 'string' && value ? value : undefined;

/** The same for the number of a record. */
export function readId(value: RouteParams[string]): number | undefined {
  const id = Number(readText(value));
  return Number.isSafeInteger(id) && id > 0 ? id : undefined;
}

/** The same for the route to which a screen leads when it is done. */
export function readRoute(value: RouteParams[string]): string | undefined {
  const path = readText(value);
  return path && isWayOnward(path) ? path : undefined;
}

/** Whether something was asked for; nothing when the address doesn't say. */
export function readFlag(value: RouteParams[string]): boolean | undefined {
  if (value === 'true') return true;
  return value === 'false' ? false : undefined;
}

/** Makes the reader of a parameter that can only be one of these. */
export const readOneOf =
  <Choice extends string>(choices: readonly Choice[]) =>
  (value: RouteParams[string]): Choice | undefined =>
    choices.find((choice) => choice === value);

/**
 * The parameters with which a record travels to the next screen. The router decodes "%" sequences once
 * more than it encodes them, which would damage addresses inside the record: as JSON escapes they hold.
 */
export const wrapPayload = (record: unknown): { payload: string } => ({
  payload: JSON.stringify(record).replaceAll('%', '\\u0025'),
});

export function parsePayload(payload: ParamValue): unknown {
  if (!payload) throw new Error('payload parameter is required');
  try {
    return JSON.parse(String(payload));
  } catch (error) {
    throw new Error(`Failed to parse payload: ${error instanceof Error ? error.message : ''}`, {
      cause: error,
    });
  }
}
