/**
 * A table of settings whose entries a build can replace through one JSON text, such as
 * {"EXCEPTION":"123"}. A text that can't be read changes nothing.
 */
export function withOverrides<Table extends Record<string, string>>(
  defaults: Table,
  json: string | undefined,
): Table {
  try {
    return { ...defaults, ...(JSON.parse(json ?? '{}') as Partial<Table>) };
  } catch {
    return defaults;
  }
}
