/** What the screens share comes in two scripts, which the browser build leaves to the app to run (`scripts/webBuild.ts`). */

const running = new Map<string, Promise<unknown>>();

const linkTo = (id: string) => globalThis.document?.querySelector<HTMLLinkElement>(`#${id}`);

/** Once; after a failure, anew. Phones and the development server have no such script. */
async function runScript(id: string): Promise<void> {
  const link = linkTo(id);
  if (!link) return;
  const run =
    running.get(id) ??
    new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = link.href;
      script.onload = resolve;
      script.onerror = () => {
        running.delete(id);
        reject(new Error(`${link.href} didn’t load`));
      };
      document.head.append(script);
    });
  running.set(id, run);
  await run;
}

/** What the first screens need. */
export const runSharedScript = () => runScript('shared-script');

/** What only other screens need. */
export const runLaterScript = () => runScript('later-script');

/** From now on an `import()` gets the later script first, unless its file is known to do without. */
export function fetchLaterScriptOnDemand(): void {
  const needNoMore = linkTo('later-script')?.dataset.needNoMore?.split(' ');
  if (!needNoMore) return;
  const bundler = globalThis as unknown as { __loadBundleAsync: (path: string) => Promise<void> };
  const loadBundle = bundler.__loadBundleAsync;
  bundler.__loadBundleAsync = async (path) => {
    // One after the other: a module that is there counts as ready to run.
    if (!needNoMore.some((file) => path.endsWith(`/${file}`))) await runLaterScript();
    if (path !== 'later') await loadBundle(path);
  };
}
