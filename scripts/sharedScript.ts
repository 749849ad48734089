/**
 * The bundler puts whatever two lazy screens import into one script, which would grow with the whole app and be fetched by
 * every start. This parts it in two: what the first screens need, and the rest.
 */

type Module = {
  id: number;
  code: string;
  /** What has to be there when it runs. */
  needs: number[];
  /** What it fetches by `import()`: the address of the script, by module. */
  paths: Record<string, string>;
  /** What it names only in an `import()` that has nothing to fetch, because the module is shared. */
  imports: number[];
};

/** The address of the later script in an `import()`. `sharedScripts.ts` knows it. */
const LATER = 'later';

/** A built module is `__d(function(…){…},id,dependencies);`. */
const END_OF_MODULE = /\},(\d+),(\[[\d,nul]*\]|\{"(?:0|paths)":[^\n]*\})\);$/m;

/** The places in a module's list of dependencies that it names in an `import()`, and nowhere else. */
function placesOfImports(code: string): string[] {
  const list = /^__d\(function\((?:[^)]*,)?([\w$]+)\)/.exec(code)?.[1].replaceAll('$', '\\$');
  const find = (rest: string) =>
    [...code.matchAll(new RegExp(`(?<![\\w$.])${list}\\[(\\d+)\\]${rest}`, 'g'))].map(([, place]) => place);
  const others = new Set(find(`(?!,${list}\\.paths\\))`));
  return find(`(?=,${list}\\.paths\\))`).filter((place) => !others.has(place));
}

function modulesOf(script: string): Module[] {
  return script
    .split(/^(?=__d\()/m)
    .filter((code) => code.startsWith('__d('))
    .map((code) => {
      const [, id, list] = END_OF_MODULE.exec(code) ?? [];
      if (!id) throw new Error(`The bundler writes its modules in another way now: ${code.slice(-200)}`);
      const { paths = {}, ...named } = JSON.parse(list) as { paths?: Module['paths'] };
      const places = placesOfImports(code);
      const here = (Object.entries(named) as [string, number][]).filter(([, need]) => !(need in paths));
      return {
        id: Number(id),
        code: `${code.replace(/^\/\/# .*$/gm, '').trimEnd()}\n`,
        needs: here.flatMap(([place, need]) => (places.includes(place) ? [] : [need])),
        imports: here.flatMap(([place, need]) => (places.includes(place) ? [need] : [])),
        paths,
      };
    });
}

/** Makes the module's `import()`s of modules that moved to the later script fetch that script first. */
function fetchingLater({ code, imports, paths }: Module, isLater: (id: number) => boolean): string {
  const later = imports.filter(isLater);
  if (later.length === 0) return code;
  return code.replace(END_OF_MODULE, (_end, id: string, list: string) => {
    const all = {
      ...JSON.parse(list),
      paths: { ...paths, ...Object.fromEntries(later.map((need) => [need, LATER])) },
    };
    return `},${id},${JSON.stringify(all)});`;
  });
}

/** `scripts` by file name; `firstFiles` are those that a start runs. `needNoMore` are the files that do without `later`. */
export function partSharedScript(scripts: Record<string, string>, sharedFile: string, firstFiles: string[]) {
  const byFile = new Map(Object.entries(scripts).map(([file, script]) => [file, modulesOf(script)]));
  const shared = new Map(byFile.get(sharedFile)!.map((module) => [module.id, module]));

  /**
   * For each file, the modules that loading it needs: those that its own code refers to, and those for which other
   * files' `import()`s fetch it.
   */
  const wanted = new Map(
    [...byFile].map(([file, modules]) => [
      file,
      modules.flatMap(({ needs, imports }) => [...needs, ...imports]),
    ]),
  );
  for (const { paths } of [...byFile.values()].flat())
    for (const [id, path] of Object.entries(paths)) wanted.get(path.split('/').at(-1)!)?.push(Number(id));

  // A set's loop also visits what is added on the way.
  const early = new Set(firstFiles.flatMap((file) => wanted.get(file)!));
  for (const id of early) shared.get(id)?.needs.forEach((need) => early.add(need));

  const isLater = (id: number) => shared.has(id) && !early.has(id);
  const [later, start] = [true, false].map((isIt) =>
    [...shared.values()].filter(({ id }) => isLater(id) === isIt),
  );
  return {
    start: start.map((module) => fetchingLater(module, isLater)).join(''),
    later: later.map(({ code }) => code).join(''),
    needNoMore: [...wanted].flatMap(([file, ids]) =>
      file === sharedFile || ids.some(isLater) ? [] : [file],
    ),
  };
}
