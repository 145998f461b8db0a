const ts = require('typescript');

const drawnText = ts.TypeFlags.StringLike | ts.TypeFlags.NumberLike | ts.TypeFlags.BigIntLike;
const drawnNothing =
  ts.TypeFlags.Null | ts.TypeFlags.Undefined | ts.TypeFlags.BooleanLike | ts.TypeFlags.Void;

/** Components that draw a bare text themselves; the kit's buttons turn it into their label. */
const textComponents =
  /(^|\.)((Animated)?Text|TSpan|TextPath|Typography|Trans|(Mirvo|Contained|Outlined|Text|Custom)?Button)$/;

const partsOf = (type) => (type.isUnion() ? type.types : [type]);

const nameOf = (name) =>
  name.type === 'JSXMemberExpression'
    ? `${nameOf(name.object)}.${name.property.name}`
    : String(name.name);

/**
 * A phone app crashes when a text or a number stands directly in a view; browsers just show it, so
 * nobody would notice there.
 *
 * @type {import('eslint').Rule.RuleModule}
 */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      bare: 'Text outside a text component crashes phones: wrap it in <Typography>.',
      leaking:
        'When this is 0 or an empty text, it is drawn itself, and a text outside a text component crashes phones: compare it (`count > 0 && …`).',
    },
  },
  create(context) {
    const { program, esTreeNodeToTSNodeMap } = context.sourceCode.parserServices;
    const checker = program.getTypeChecker();
    const typeOf = (node) => {
      const type = checker.getTypeAtLocation(esTreeNodeToTSNodeMap.get(node));
      return checker.getBaseConstraintOfType(type) ?? type;
    };

    /** Whether the component asks for a text as its child, and so draws it itself. */
    function wantsText(element) {
      const opening = esTreeNodeToTSNodeMap.get(element.openingElement);
      const props = checker.getResolvedSignature(opening)?.parameters[0];
      const children = props && checker.getTypeOfSymbol(props).getProperty('children');
      if (!children) return false;
      const parts = partsOf(checker.getTypeOfSymbol(children));
      return (
        parts.some(({ flags }) => flags & drawnText) &&
        parts.every(({ flags }) => flags & (drawnText | drawnNothing))
      );
    }

    function holdsText(element) {
      if (element.type === 'JSXFragment') {
        const outer = element.parent;
        return outer.type === 'JSXElement' || outer.type === 'JSXFragment'
          ? holdsText(outer)
          : false;
      }
      const { name } = element.openingElement;
      const isOfBrowser = name.type === 'JSXIdentifier' && /^[a-z]/.test(name.name);
      return isOfBrowser || textComponents.test(nameOf(name)) || wantsText(element);
    }

    const isText = (node) => {
      const parts = partsOf(typeOf(node));
      return (
        parts.some(({ flags }) => flags & drawnText) &&
        parts.every(({ flags }) => flags & (drawnText | drawnNothing))
      );
    };

    /** The parts of the expression that would be drawn as a text, each with its message. */
    function* faultsIn(node) {
      if (node.type === 'ConditionalExpression') {
        yield* faultsIn(node.consequent);
        yield* faultsIn(node.alternate);
      } else if (node.type === 'LogicalExpression' && node.operator === '&&') {
        if (partsOf(typeOf(node.left)).some(({ flags }) => flags & drawnText)) {
          yield [node.left, 'leaking'];
        }
        yield* faultsIn(node.right);
      } else if (node.type !== 'JSXEmptyExpression' && isText(node)) {
        yield [node, 'bare'];
      }
    }

    function check(element) {
      const faults = element.children.flatMap((child) => {
        if (child.type === 'JSXText') return child.value.trim() ? [[child, 'bare']] : [];
        return child.type === 'JSXExpressionContainer' ? [...faultsIn(child.expression)] : [];
      });
      if (faults.length === 0 || holdsText(element)) return;
      for (const [node, messageId] of faults) context.report({ node, messageId });
    }

    return { JSXElement: check, JSXFragment: check };
  },
};
