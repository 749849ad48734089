import Module, { createRequire } from 'node:module';

type Loader = { _load(request: string, ...rest: unknown[]): unknown };

const NEEDS_A_PHONE = /^(@\/platform\/|@?react-native|@?expo|@react-navigation\/)|\.(png|jpg|svg|ttf)$/;

/** Can be called, and has every property. */
const anything: object = new Proxy(function () {}, {
  get: (_, name) => (name === Symbol.toPrimitive ? () => '' : anything),
  apply: () => anything,
});

/** Route tables are data, but some of what they import runs only in the app: here that is left out. */
function requireWithoutPhone<Exports>(path: string): Exports {
  const loader = Module as unknown as Loader;
  const load = loader._load;
  loader._load = (request, ...rest) => (NEEDS_A_PHONE.test(request) ? anything : load(request, ...rest));
  try {
    return createRequire(__filename)(path);
  } finally {
    loader._load = load;
  }
}

export const { routeNodes } = requireWithoutPhone<typeof import('@/navigation/routes/routeTree')>(
  '@/navigation/routes/routeTree',
);
export const { sampleParams } =
  requireWithoutPhone<typeof import('@/testing/routeSamples')>('@/testing/routeSamples');
