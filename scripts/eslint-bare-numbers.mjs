import ts from 'typescript';

const NUMBERS = ts.TypeFlags.NumberLike | ts.TypeFlags.BigIntLike;

const mayBeZero = (type) =>
  type.isUnion()
    ? type.types.some(mayBeZero)
    : Boolean(type.flags & NUMBERS) && !(type.isNumberLiteral() && type.value !== 0);

/** `{count && <Badge />}` is the count itself when it is 0, and phones crash on a number outside a text element. */
export const bareNumbers = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const { esTreeNodeToTSNodeMap, program } = context.sourceCode.parserServices;
    const checker = program.getTypeChecker();
    const check = ({ left }) => {
      if (!mayBeZero(checker.getTypeAtLocation(esTreeNodeToTSNodeMap.get(left)))) return;
      context.report({ node: left, message: 'With 0 this draws the number. Compare it instead.' });
    };
    return {
      'JSXExpressionContainer > LogicalExpression[operator="&&"]': check,
      ':not(JSXExpressionContainer) > LogicalExpression[operator="&&"][right.type=/^JSX/]': check,
    };
  },
};
