const secretName =
  /(token|password|secret|authorization|phone|phone_?number|pin_?code|sms_?code|e_?mail)s?$/i;

const logCalls = /^(console|logger)\.\w+$|^reportBugsnag$|^userEvent\.\w+$/;

/** Telling whether there is a value gives nothing away, nor does a masked or hashed one. */
const harmlessCall = /^(Boolean|mask\w*|hash\w*)$/;
const comparison = /^([=!]==?|[<>]=?|in|instanceof)$/;

function nameOf(node) {
  if (node.type === 'Identifier') return node.name;
  if (node.type === 'Literal') return String(node.value);
  if (node.type !== 'MemberExpression') return '';
  return `${nameOf(node.object)}.${nameOf(node.property)}`;
}

function* secretsIn(node) {
  switch (node?.type) {
    case 'Identifier':
      if (secretName.test(node.name)) yield node;
      break;
    case 'MemberExpression':
      if (secretName.test(nameOf(node.property))) yield node;
      break;
    case 'Property':
      if (!node.computed && secretName.test(nameOf(node.key)) && !isHarmless(node.value)) {
        yield node.key;
      } else {
        yield* secretsIn(node.value);
      }
      break;
    case 'ObjectExpression':
      for (const property of node.properties) yield* secretsIn(property);
      break;
    case 'ArrayExpression':
      for (const element of node.elements) yield* secretsIn(element);
      break;
    case 'TemplateLiteral':
      for (const expression of node.expressions) yield* secretsIn(expression);
      break;
    case 'CallExpression':
    case 'NewExpression':
      if (isHarmless(node)) break;
      for (const argument of node.arguments) yield* secretsIn(argument);
      break;
    case 'BinaryExpression':
    case 'LogicalExpression':
      if (isHarmless(node)) break;
      yield* secretsIn(node.left);
      yield* secretsIn(node.right);
      break;
    case 'ConditionalExpression':
      yield* secretsIn(node.consequent);
      yield* secretsIn(node.alternate);
      break;
    case 'SpreadElement':
    case 'AwaitExpression':
      yield* secretsIn(node.argument);
      break;
    case 'TSAsExpression':
    case 'TSNonNullExpression':
    case 'ChainExpression':
      yield* secretsIn(node.expression);
      break;
  }
}

function isHarmless(node) {
  if (node.type === 'CallExpression') return harmlessCall.test(nameOf(node.callee));
  if (node.type === 'BinaryExpression') return comparison.test(node.operator);
  if (node.type === 'Literal') return typeof node.value === 'boolean';
  return node.type === 'UnaryExpression' && (node.operator === '!' || node.operator === 'typeof');
}

/**
 * Logs, crash reports and analytics leave the device: what opens an account or names a person stays.
 *
 * @type {import('eslint').Rule.RuleModule}
 */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      secret:
        "'{{name}}' sounds like a token or a person's contact, and {{call}} sends it off the device. Log whether it is there (`Boolean(…)`), or leave it out.",
    },
  },
  create(context) {
    return {
      CallExpression(node) {
        const call = nameOf(node.callee);
        if (!logCalls.test(call)) return;
        for (const argument of node.arguments) {
          for (const secret of secretsIn(argument)) {
            const name = context.sourceCode.getText(secret);
            context.report({ node: secret, messageId: 'secret', data: { name, call } });
          }
        }
      },
    };
  },
};
