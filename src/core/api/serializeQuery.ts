type QueryValue = string | number | boolean | null | undefined | readonly QueryValue[] | object;

/** "brackets" writes key[]=a&key[]=b, "plain" writes key=a&key=b. */
type ListStyle = 'brackets' | 'plain';

/** Characters that the server receives as they are; a blank becomes "+". */
const readable: Record<string, string> = {
  '%5B': '[',
  '%5D': ']',
  '%3A': ':',
  '%24': '$',
  '%2C': ',',
  '%20': '+',
};

const encode = (text: string) =>
  encodeURIComponent(text).replace(/%(?:5B|5D|3A|24|2C|20)/g, (code) => readable[code] ?? code);

function pairsOf(name: string, value: QueryValue, lists: ListStyle): string[] {
  if (value === undefined || value === null) return [];
  if (Array.isArray(value)) {
    const elementName = lists === 'brackets' ? `${name}[]` : name;
    return value.flatMap((element: QueryValue) => pairsOf(elementName, element, lists));
  }
  if (typeof value === 'object') {
    return Object.entries(value).flatMap(([field, inner]) =>
      pairsOf(`${name}[${field}]`, inner as QueryValue, lists),
    );
  }
  return [`${encode(name)}=${encode(String(value))}`];
}

/** The query string that the server understands, without the "?"; absent values are left out. */
export function serializeQuery(params: object, lists: ListStyle = 'brackets'): string {
  return Object.entries(params)
    .flatMap(([name, value]) => pairsOf(name, value as QueryValue, lists))
    .join('&');
}
