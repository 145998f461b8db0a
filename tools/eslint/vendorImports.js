/** Packages that every folder of the app may import: they behave alike on phones and in the browser. */
const commonGround = {
  language: ['react', 'react-native', 'expo-router'],
  data: ['@tanstack/react-query', 'axios', 'jotai', 'dayjs', 'fuse.js', 'valibot'],
  texts: ['i18next', 'react-i18next'],
  drawing: [
    '@gorhom/bottom-sheet',
    'expo-image',
    'expo-linear-gradient',
    'react-native-gesture-handler',
    'react-native-reanimated',
    'react-native-safe-area-context',
    'react-native-sortables',
    'react-native-svg',
    'react-native-worklets',
  ],
};

/** Heavy packages that only some screens need: with `import()` the browser loads them when they are. */
const onDemand = {
  '@sendbird/chat': 'the chat service',
  leaflet: 'the map',
  'libphonenumber-js': 'the phone-number tables',
  'lottie-web': 'the animation player',
  'react-easy-crop': 'the photo cropper',
};

const free = new Set(Object.values(commonGround).flat());

const packageOf = (specifier) =>
  specifier
    .split('/')
    .slice(0, specifier.startsWith('@') ? 2 : 1)
    .join('/');

const isTypeOnly = (node) =>
  node.importKind === 'type' ||
  node.exportKind === 'type' ||
  (node.specifiers?.length > 0 && node.specifiers.every(({ importKind }) => importKind === 'type'));

/**
 * Keeps vendor SDKs and native modules behind `src/platform`, where each has its browser counterpart.
 *
 * @type {import('eslint').Rule.RuleModule}
 */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      vendor:
        "'{{name}}' is a vendor SDK or native module: import it in src/platform/<capability>/index.ts, give the browser its own index.web.ts, and use that folder here. (A package that behaves alike everywhere belongs into the list in tools/eslint/vendorImports.js.)",
      onDemand:
        "'{{name}}' ({{what}}) would weigh on the first page: load it when it is needed, with `await import('{{name}}')`.",
    },
  },
  create(context) {
    const file = context.filename.replace(/\\/g, '/');
    const isPlatform = file.includes('/src/platform/');
    // Phones read the whole bundle from the device, and some of these packages exist there alone.
    const isBrowserCode = !isPlatform || /\.web\.tsx?$/.test(file);

    function check(node, isLoadedLater) {
      const specifier = node.source?.value;
      if (typeof specifier !== 'string' || /^(\.|@\/|node:)/.test(specifier) || isTypeOnly(node)) {
        return;
      }
      const name = packageOf(specifier);
      if (name in onDemand) {
        if (isBrowserCode && !isLoadedLater && !specifier.endsWith('.css')) {
          context.report({ node, messageId: 'onDemand', data: { name, what: onDemand[name] } });
        }
      } else if (!isPlatform && !free.has(name)) {
        context.report({ node, messageId: 'vendor', data: { name } });
      }
    }

    return {
      ImportDeclaration: (node) => check(node, false),
      ExportAllDeclaration: (node) => check(node, false),
      ExportNamedDeclaration: (node) => check(node, false),
      ImportExpression: (node) => check(node, true),
    };
  },
};
