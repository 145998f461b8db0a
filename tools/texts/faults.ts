import ts from 'typescript';

const keyEnd = '.t';

/** Source texts that a file looks up: its literals that end like a key. */
export function keysIn(fileName: string, code: string): string[] {
  const keys: string[] = [];
  const visit = (node: ts.Node) => {
    if (ts.isStringLiteralLike(node) && node.text.endsWith(keyEnd)) {
      keys.push(node.text.slice(0, -keyEnd.length));
    }
    ts.forEachChild(node, visit);
  };
  visit(ts.createSourceFile(fileName, code, ts.ScriptTarget.Latest));
  return keys;
}

const placeholdersOf = (text: string) =>
  [...text.matchAll(/\{\{\s*(\w+)/g)].map(([, name]) => name).sort();

export type TextTables = Record<string, Record<string, string>>;

/** What is wrong between the keys that the code uses and the tables, by area, that translate them. */
export function textFaults(used: ReadonlyMap<string, string>, tables: TextTables): string[] {
  const areaOf = new Map<string, string>();
  const faults: string[] = [];
  for (const [area, table] of Object.entries(tables)) {
    for (const [source, translation] of Object.entries(table)) {
      const other = areaOf.get(source);
      if (other) faults.push(`stands in ${other} and in ${area}: "${source}"`);
      areaOf.set(source, area);
      if (!used.has(source)) faults.push(`nothing uses it (${area}): "${source}"`);
      if (translation.trim() === '') faults.push(`has no Japanese text (${area}): "${source}"`);
      if (/[가-힣]/.test(translation)) {
        faults.push(`is Korean in Japanese too (${area}): "${source}"`);
      }
      const [wanted, found] = [placeholdersOf(source), placeholdersOf(translation)];
      if (wanted.join() !== found.join()) {
        faults.push(
          `has the placeholders [${wanted.join(', ')}] in Korean and [${found.join(', ')}] in Japanese (${area}): "${source}"`,
        );
      }
    }
  }
  for (const [source, file] of used) {
    if (!areaOf.has(source)) faults.push(`is in no table (used in ${file}): "${source}"`);
  }
  return faults;
}
