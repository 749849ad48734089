import { partSharedScript } from './sharedScript';

const built = (id: number, dependencies: object = []) =>
  `__d(function(g,r){r(\`module ${id}\n\`)},${id},${JSON.stringify(dependencies)});\n`;
const idsOf = (script: string) => [...script.matchAll(/module (\d+)/g)].map(([, id]) => Number(id));

test('the start keeps all that its screens can reach without a fetch, and other screens wait for the rest', () => {
  const lazy = { 0: 12, 1: 3, 2: 14, paths: { 3: '/js/far.js', 14: '/js/emptied.js' } };
  const { start, later, needNoMore } = partSharedScript(
    {
      'shared.js': built(10, [11]) + built(11, lazy) + built(12, [10]) + built(13, [12]) + built(14),
      'first.js': `${built(1, [10])}__r(1);`,
      'near.js': built(2, [12]),
      'far.js': built(3, [13]),
      'emptied.js': '',
    },
    'shared.js',
    ['first.js'],
  );
  expect(idsOf(start)).toEqual([10, 11, 12]);
  expect(idsOf(later)).toEqual([13, 14]);
  expect(needNoMore).toEqual(['first.js', 'near.js']);
});

test('a screen that is only imported later comes with the later script', () => {
  const routes =
    '__d(function(g,r,d){r(d[0]);()=>r(d[0])(d[1],d.paths);()=>r(d[0])(d[2],d.paths);r(d[2])},10,[11,12,13]);\n';
  const scripts = { 'shared.js': routes + built(11) + built(12) + built(13), 'first.js': built(1, [10]) };
  const { start, later } = partSharedScript(scripts, 'shared.js', ['first.js']);
  expect(start).toContain('},10,{"0":11,"1":12,"2":13,"paths":{"12":"later"}});');
  expect(idsOf(start)).toEqual([11, 13]);
  expect(idsOf(later)).toEqual([12]);
});

test('a script that can’t be read stops the build', () => {
  expect(() => partSharedScript({ 'shared.js': '__d(function(){},"a");' }, 'shared.js', [])).toThrow(
    'another way',
  );
});
