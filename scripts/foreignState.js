/**
 * Reports code that reads a slice of the Redux state from outside the folder that owns it. The
 * owners are worked out once, on loading, by matching the text of the root reducer. For each file
 * the rule then looks at member reads and destructurings, decides by name, call or parameter
 * whether the object is the whole state, and compares the file's path with the owner's folder.
 */
const { readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

/**
 * A lint rule: a slice of the state is read by its shape only in the folder that keeps it. Everybody else asks by that
 * folder's selectors.
 */

const ROOT = dirname(require.resolve('../package.json'));
const ROOT_REDUCER = 'src/core/store/rootReducer.ts';

/** The folder that each slice's reducer comes from: the whole feature, or the folder itself elsewhere. */
function readOwners() {
  // Relies on how that file is written: named imports by the "@/" alias and `slice: reducer` pairs
  // in a flat object. A reducer imported in another way has no path here and makes loading fail.
  const text = readFileSync(join(ROOT, ROOT_REDUCER), 'utf8');
  const sources = new Map();
  for (const [, names, path] of text.matchAll(/import \{([^}]+)\} from '@\/([^']+)'/g))
    for (const name of names.split(',')) sources.set(name.trim(), `src/${path}`);

  const [, slices] = text.match(/combineReducers\(\{([^}]+)\}\)/);
  return new Map(
    [...slices.matchAll(/(\w+): (\w+)/g)].map(([, slice, reducer]) => {
      // For example "src/features/paying/orders/state/reducer" is owned by
      // "src/features/paying/orders", but "src/core/session/reducer" by "src/core/session".
      const path = sources.get(reducer);
      return [slice, path.match(/^src\/features\/\w+\/\w+/)?.[0] ?? dirname(path)];
    }),
  );
}

const owners = readOwners();

const SELECTING = ['createSelector', 'select', 'useAppSelector', 'useSelector'];

/**
 * Gives the last name of a call, so `getState()` and `store.getState()` are treated alike.
 */
const nameOf = (callee) => callee.name ?? callee.property?.name;
const isRootType = ({ typeAnnotation }, source) => /\bRootState\b/.test(source.getText(typeAnnotation));

/** Of a function's parameter: it gets the whole state. */
const getsState = (parameter, source) =>
  (parameter.typeAnnotation && isRootType(parameter, source)) ||
  (parameter.parent.params?.[0] === parameter &&
    parameter.parent.parent.type === 'CallExpression' &&
    SELECTING.includes(nameOf(parameter.parent.parent.callee)));

function isState(node, source) {
  if (node?.type === 'CallExpression') return nameOf(node.callee) === 'getState';
  if (node?.type !== 'Identifier') return false;
  // Taken by its name alone, wherever it comes from.
  if (node.name === 'state') return true;
  // Walks outwards and lets the nearest definition decide, so an inner variable that shadows a
  // state parameter isn't taken for the state.
  for (let scope = source.getScope(node); scope; scope = scope.upper) {
    const [definition] = scope.set.get(node.name)?.defs ?? [];
    if (definition) return definition.type === 'Parameter' && getsState(definition.name, source);
  }
  return false;
}

module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { foreign: '{{slice}} belongs to {{owner}}: read it by a selector that is exported there.' },
  },
  create(context) {
    const source = context.sourceCode;
    const file = relative(ROOT, context.filename);
    const check = (key) => {
      const owner = owners.get(key.name);
      // The slash keeps a sibling such as "orders2" from passing as "orders".
      if (owner && !file.startsWith(`${owner}/`))
        context.report({ node: key, messageId: 'foreign', data: { slice: key.name, owner } });
    };
    return {
      MemberExpression({ object, property, computed }) {
        // `state[name]` is skipped, as its slice can't be read from the code.
        if (!computed && isState(object, source)) check(property);
      },
      ObjectPattern(pattern) {
        const { parent } = pattern;
        if (
          parent.type === 'VariableDeclarator' ? !isState(parent.init, source) : !getsState(pattern, source)
        )
          return;
        // A rest element has no key and is passed over.
        for (const { key } of pattern.properties) if (key) check(key);
      },
    };
  },
};
