/** Reads a setting such as "one,-other": a name is switched on, with a minus before it off. */
export function readSwitches(setting = ''): Record<string, boolean> {
  const names = setting.split(/[\s,]+/).filter(Boolean);
  return Object.fromEntries(names.map((name) => [name.replace(/^-/, ''), !name.startsWith('-')]));
}
