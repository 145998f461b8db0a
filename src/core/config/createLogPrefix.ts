type LogSource = { icon?: string; scope: string };

const textOf = (value: unknown) => String(value);

/** Uniform context texts for crash reports: "<icon> [<scope>.<function>] <detail>". */
export function createLogPrefix({ icon, scope }: LogSource) {
  return {
    logPrefix(functionName: string, detail?: unknown): string {
      const head = icon ? `${icon} ` : '';
      const tail = detail === undefined ? '' : ` ${textOf(detail)}`;
      return `${head}[${scope}.${functionName}]${tail}`;
    },
  };
}
