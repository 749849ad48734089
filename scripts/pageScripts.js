const ts = require('typescript');

/** Scripts that run in pages of others, not in the app: each file holds one function, and imports only types. */
const PAGE_SCRIPT = /\.page\.ts$/;

/** The function's own text, for browsers as old as the phones that the app supports. */
function pageScriptText(source, fileName) {
  const { outputText } = ts.transpileModule(source, {
    fileName,
    compilerOptions: { target: ts.ScriptTarget.ES2018, module: ts.ModuleKind.ESNext, removeComments: true },
  });
  const text = outputText.trim();
  if (!text.startsWith('export default function') || /^(import|export(?! default function))\b/m.test(text))
    throw new Error(`${fileName} must hold one function, exported by default, and import only types.`);
  return text.replace(/^export default /, '');
}

/** Importing such a file gives its text: engines and minifiers leave nothing of a function that could be sent on. */
function pageScriptsAsText({ types }) {
  return {
    visitor: {
      Program: {
        enter(path, { file }) {
          const fileName = file.opts.filename ?? '';
          if (!PAGE_SCRIPT.test(fileName)) return;
          const text = types.stringLiteral(pageScriptText(file.code, fileName));
          path.node.body = [types.exportDefaultDeclaration(text)];
          path.scope.crawl();
        },
      },
    },
  };
}

module.exports = { pageScriptText, pageScriptsAsText };
