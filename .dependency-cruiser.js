/**
 * Knowledge flows one way: platform → core → analytics → components → features → navigation. Leaves (types, constants,
 * state, pure helpers, the navigation service) may be imported by anybody; they import other leaves and the basics only.
 */
const LEAF =
  '(/types|/[A-Za-z]*Types|/steps|/goTo|/[A-Za-z]*Names|/[A-Za-z]*Reason|/[A-Za-z]*Constants|[Ss]lice|Reducer|Actions|Selectors|Helpers|Rules|/simpleSignup|/stepState|/shopperLeft|/deepLinkURL|/navigation/service|/components/styles/[^/]+|/texts/[^/]+)\\.(ts|tsx|json)$';
const above = (name, from, to) => ({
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
  to: { path: `^src/(${to})/`, pathNot: LEAF },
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
    above('features-below-navigation', 'features', 'navigation|catalogue|testing'),
    {
      name: 'no-circles',
      severity: 'error',
      from: { pathNot: '\\.test\\.tsx?$' },
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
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
