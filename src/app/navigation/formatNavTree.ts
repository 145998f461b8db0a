type NavState = {
  index?: number;
  routes: { name: string; params?: object; state?: NavState }[];
};

/** Parameters with which the router itself passes a nested target on. */
const routerParams = ['screen', 'params'];

function describeParams(params: object = {}): string {
  const shown = Object.entries(params).filter(([name]) => !routerParams.includes(name));
  if (shown.length === 0) return '';
  return ` (${shown.map(([name, value]) => `${name}=${JSON.stringify(value)}`).join(', ')})`;
}

/** A navigation state as an indented tree, for development logs. */
export function formatNavTree(state?: NavState, prefix = '', isTopLevel = true): string {
  if (!state) return '';
  return state.routes
    .map((route, position) => {
      const isLast = position === state.routes.length - 1;
      const branch = isTopLevel ? '' : isLast ? '└─ ' : '├─ ';
      const depth = route.state?.routes.length ?? 0;
      const stack = depth > 0 ? ` [stack:${depth}]` : '';
      const focus = position === state.index ? ' *' : '';
      const childPrefix = isTopLevel ? prefix : prefix + (isLast ? '   ' : '│  ');
      const line = `${prefix}${branch}${route.name}${stack}${describeParams(route.params)}${focus}\n`;
      return line + formatNavTree(route.state, childPrefix, false);
    })
    .join('');
}
