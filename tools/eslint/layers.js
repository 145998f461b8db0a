const path = require('node:path');

const root = path.join(__dirname, '../..');

/** Highest first: a folder imports from itself and from the folders below it. */
const layers = ['routes', 'app', 'features', 'people', 'ui', 'core', 'platform', 'assets'];

/**
 * A feature may use those behind it, so that they never need each other in a circle. What two of them do
 * to people belongs to `people`.
 */
const features = [
  'lab',
  'station',
  'home',
  'chat',
  'sign-up',
  'rating',
  'account',
  'explore',
  'profile-edit',
  'nearby',
  'community',
  'profile-card',
  'prompts',
  'personality-tests',
  'web-view',
  'login',
  'store',
];

const placeOf = (file) => features.indexOf(file.split('/')[2]);

const isInOrder = (file, target) => isTest(file) || placeOf(file) <= placeOf(target);

/** What stands in no order could import anything. The entry file alone belongs to no layer. */
function isUnplaced(file) {
  const [top, layer, ...path] = file.split('/');
  if (top !== 'src' || path.length === 0 || isTest(file)) return false;
  return layer === 'features' ? placeOf(file) === -1 : !layers.includes(layer);
}

/** What the folders beside `src` may take from this repository, apart from themselves. */
const outsiders = {
  backend: [
    'src/core/api/records',
    'src/core/profile/resource',
    'src/platform/chat-service/localRecords',
    'src/ui/illustrations',
  ],
  e2e: ['backend', 'src', 'tools'],
  gallery: ['backend', 'src'],
  tools: ['app.config', 'backend', 'e2e', 'src'],
};

/** `src/ui/tokens/colors` for whatever spelling leads there; nothing for a package. */
function targetOf(specifier, file) {
  if (specifier.startsWith('@/')) return `src/${specifier.slice(2)}`;
  if (!specifier.startsWith('.')) return undefined;
  return path
    .relative(root, path.resolve(path.dirname(file), specifier))
    .split(path.sep)
    .join('/');
}

/** Tests may run against the local server. */
const isTest = (file) => /\.test\.tsx?$|\/__tests__\//.test(file);

const isWithin = (target, folder) => target === folder || target.startsWith(`${folder}/`);

function faultOf(file, target) {
  const [top, layer] = file.split('/');
  const [targetTop, targetLayer] = target.split('/');
  if (top === 'src') {
    if (targetTop !== 'src') return isTest(file) ? undefined : 'outside';
    const from = layers.indexOf(layer);
    const to = layers.indexOf(targetLayer);
    if (from !== -1 && to !== -1 && to < from) return 'upward';
    return layer === 'features' && targetLayer === 'features' && !isInOrder(file, target)
      ? 'circle'
      : undefined;
  }
  if (!(top in outsiders) || targetTop === top) return undefined;
  return outsiders[top].some((folder) => isWithin(target, folder)) ? undefined : 'foreign';
}

/**
 * Keeps imports pointing downward, so that a lower folder can be read and tested without the upper ones.
 *
 * @type {import('eslint').Rule.RuleModule}
 */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      unplaced:
        '{{name}} stands in no order yet: add it to tools/eslint/layers.js, before what it may use, or move it into a folder that stands there.',
      upward:
        '{{from}} stands below {{to}} and may not import from it (routes → app → features → people → ui → core → platform). Take a function as an argument, or read a context that is defined in {{from}} or lower and provided from above.',
      circle:
        '{{from}} stands behind {{to}} in the order of features and may not import from it. Move what both need down: what concerns people into src/people, parts into src/ui.',
      outside:
        'The app may not import from {{to}}/: that folder is not part of the bundle. Move what both need into src/.',
      foreign:
        '{{from}}/ may import only from itself and from {{allowed}}. Types that app and server share stand in src/core/api/records.',
    },
  },
  create(context) {
    const file = path.relative(root, context.filename).split(path.sep).join('/');

    function check(source) {
      if (typeof source?.value !== 'string') return;
      const target = targetOf(source.value, context.filename);
      const messageId = target && faultOf(file, target);
      if (!messageId) return;
      const index = { upward: 1, circle: 2 }[messageId] ?? 0;
      context.report({
        node: source,
        messageId,
        data: {
          from: file.split('/')[index],
          to: target.split('/')[index],
          allowed: outsiders[file.split('/')[0]]?.join(', '),
        },
      });
    }

    return {
      Program(node) {
        if (!isUnplaced(file)) return;
        const [, layer, feature] = file.split('/');
        const name = layer === 'features' ? feature : layer;
        context.report({ node, messageId: 'unplaced', data: { name } });
      },
      ImportDeclaration: (node) => check(node.source),
      ExportAllDeclaration: (node) => check(node.source),
      ExportNamedDeclaration: (node) => check(node.source),
      ImportExpression: (node) => check(node.source),
      TSImportType: (node) => check(node.source),
    };
  },
};
