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

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? [importsAsRequires] : [],
});
