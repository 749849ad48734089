const { pageScriptsAsText } = require('./scripts/pageScripts');

/** Tests run as CommonJS, where node refuses `import()`: there it becomes a `require` that answers later. */
function importsAsRequires({ template }) {
  const load = template.expression(`
    Promise.resolve().then(() => {
      const loaded = require(SOURCE);
      return loaded.__esModule ? loaded : { ...loaded, default: loaded };
    })
  `);
  return {
    visitor: {
      Import(path) {
        const call = path.parentPath;
        call.replaceWith(load({ SOURCE: call.node.arguments[0] }));
      },
    },
  };
}

/** A production build knows the answers to these two questions, so that what is behind them is left out of it. */
function withoutDemos({ types }) {
  return {
    visitor: {
      CallExpression(path) {
        const callee = path.get('callee');
        const [first] = path.get('arguments');
        if (callee.isIdentifier({ name: 'isDemo' })) path.replaceWith(types.booleanLiteral(false));
        else if (callee.isIdentifier({ name: 'isCurrentStage' }) && first.matchesPattern('Stage.PRODUCTION'))
          path.replaceWith(types.booleanLiteral(true));
      },
    },
  };
}

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: [
    pageScriptsAsText,
    ...(api.env('test')
      ? [importsAsRequires]
      : api.cache.using(() => process.env.STAGE) === 'PRODUCTION'
        ? [withoutDemos]
        : []),
  ],
});
