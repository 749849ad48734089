/**
 * Knowledge flows one way: platform → core → analytics → components → features → navigation. Leaves (types, constants,
 * state, pure helpers, the navigation service) may be imported by anybody; they import other leaves and the basics only.
 */
const LEAF_ENDINGS = 'Types|Names|Reason|Constants|Enums|Slice|Reducer|State|Actions|Selectors|Helpers|Rules';
const LEAF = [
  // Hooks are no leaves, whatever their names end in.
  `/(?!use[A-Z])[a-z][A-Za-z0-9]*(${LEAF_ENDINGS})\\.ts$`,
  '/(types|routes|names|steps|goTo|simpleSignup|deepLinkURL|requestMarks)\\.ts$',
  '^src/core/store/shopperLeft\\.ts$',
  '^src/navigation/(service|routes/(routeTable|routeTree))\\.ts$',
  '^src/components/styles/',
  '/texts/[^/]+\\.json$',
];
const BASICS = ['^src/platform/', '^src/core/(config|http|storage|i18n|utils)/'];
const above = (name, from, to, open = []) => ({
  name,
  severity: 'error',
  from: {
    path: `^src/${from}/`,
    pathNot: [
      '\\.test\\.tsx?$',
      '^src/core/store/(rootReducer|rootSagas)\\.ts$',
      '^src/core/i18n/tables\\.ts$',
    ],
  },
  to: { path: `^src/(${to})/`, pathNot: [...LEAF, ...open] },
});

module.exports = {
  forbidden: [
    above(
      'platform-knows-nobody',
      'platform',
      'core|analytics|components|features|navigation|catalogue|testing',
    ),
    above('core-below-all', 'core', 'analytics|components|features|navigation|catalogue|testing'),
    above('analytics-below-widgets', 'analytics', 'components|features|navigation|catalogue|testing'),
    above('widgets-below-features', 'components', 'features|navigation|catalogue|testing'),
    // Features build their stacks and read their parameters with the tools of `navigation/routes`.
    above('features-below-navigation', 'features', 'navigation|catalogue|testing', [
      '^src/navigation/routes/',
    ]),
    {
      name: 'leaves-import-leaves',
      severity: 'error',
      from: { path: LEAF, pathNot: [...BASICS, '^src/core/store/rootReducer\\.ts$'] },
      to: {
        path: '^src/',
        pathNot: [...LEAF, ...BASICS],
        dependencyTypesNot: ['type-only', 'dynamic-import'],
      },
    },
    {
      name: 'only-routes-load-screens',
      severity: 'error',
      from: { path: LEAF, pathNot: [...BASICS, '/routes\\.ts$'] },
      to: { path: '^src/', pathNot: [...LEAF, ...BASICS], dependencyTypes: ['dynamic-import'] },
    },
    {
      // What `import()` brings runs later, when its importer stands: it closes no circle.
      name: 'no-circles',
      severity: 'error',
      from: { pathNot: '\\.test\\.tsx?$' },
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only', 'dynamic-import'] } },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '(\\.test\\.tsx?$|\\.stories\\.tsx$)' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'default'],
    },
  },
};
