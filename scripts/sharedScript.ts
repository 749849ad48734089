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
};

/** A built module is `__d(function(…){…},id,dependencies);`. */
const END_OF_MODULE = /\},(\d+),(\[[\d,nul]*\]|\{"(?:0|paths)":[^\n]*\})\);$/m;

function modulesOf(script: string): Module[] {
  return script
    .split(/^(?=__d\()/m)
    .filter((code) => code.startsWith('__d('))
    .map((code) => {
      const [, id, list] = END_OF_MODULE.exec(code) ?? [];
      if (!id) throw new Error(`The bundler writes its modules in another way now: ${code.slice(-200)}`);
      const { paths = {}, ...named } = JSON.parse(list) as { paths?: Module['paths'] };
      const needs = (Object.values(named) as number[]).filter((need) => !(need in paths));
      return { id: Number(id), code: `${code.replace(/^\/\/# .*$/gm, '').trimEnd()}\n`, needs, paths };
    });
}

/** `scripts` by file name; `firstFiles` are those that a start runs. `needNoMore` are the files that do without `later`. */
export function partSharedScript(scripts: Record<string, string>, sharedFile: string, firstFiles: string[]) {
  const byFile = new Map(Object.entries(scripts).map(([file, script]) => [file, modulesOf(script)]));
  const shared = new Map(byFile.get(sharedFile)!.map((module) => [module.id, module]));

  /** A file is fetched for its own modules, or for one that the bundler has moved out of it. */
  const wanted = new Map([...byFile].map(([file, modules]) => [file, modules.flatMap(({ needs }) => needs)]));
  for (const { paths } of [...byFile.values()].flat())
    for (const [id, path] of Object.entries(paths)) wanted.get(path.split('/').at(-1)!)?.push(Number(id));

  // A set's loop also visits what is added on the way.
  const early = new Set(firstFiles.flatMap((file) => wanted.get(file)!));
  for (const id of early) shared.get(id)?.needs.forEach((need) => early.add(need));

  const isLater = (id: number) => shared.has(id) && !early.has(id);
  const codeOf = (isWanted: (id: number) => boolean) =>
    [...shared.values()].flatMap(({ id, code }) => (isWanted(id) ? [code] : [])).join('');
  return {
    start: codeOf((id) => !isLater(id)),
    later: codeOf(isLater),
    needNoMore: [...wanted].flatMap(([file, ids]) =>
      file === sharedFile || ids.some(isLater) ? [] : [file],
    ),
  };
}
