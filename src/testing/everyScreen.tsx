import '@/testing/playedPhone';
import { getAdapter } from 'axios';
import { Image, Platform } from 'react-native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';
import { Provider } from 'react-redux';
import { showBiometricPrompt } from '@/platform/biometrics';
import { get, httpClient } from '@/core/http/client';
import { i18n } from '@/core/i18n/i18n';
import { setNotificationModalShown } from '@/core/storage/appStorage';
import { queryClient } from '@/core/store/queryClient';
import { setBiometricsEnabledStorage } from '@/features/shopper/auth/model/biometrics/biometrics';
import { sampleParams } from '@/testing/routeSamples';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { DecisionScreenContainer } from '@/navigation/decision/DecisionScreenContainer';
import { paramsAlong } from '@/navigation/routes/openElsewhere';
import { preloadRoute } from '@/navigation/routes/RouteStack';
import { routeNodes } from '@/navigation/routes/routeTree';
import { getActiveRouteName, getCurrentState, NavigationService } from '@/navigation/routes/service';
import type { RouteNode } from '@/navigation/routes/treeHelpers';
import type { Destination } from '@/navigation/routes/types';
import { tabs } from '@/navigation/tabs/tabs';

// Mounts the whole app, and opens each screen of the route table in its home stack. That takes so long that
// two test files share the screens and run side by side. Each of them runs twice: as iOS and as Android.

const { adapter } = httpClient.defaults;
const patiently = { timeout: 60_000 };
const TIME_FOR_A_STACK = 300_000;

/** Who gets to see each stack of the root. */
const arrivals: Record<string, (app: TestStore) => Promise<void>> = {
  SplashNav: async (app) => {
    await app.signIn(phones.ava);
    // The splash stays while the lock's prompt is open.
    await setBiometricsEnabledStorage(true);
    jest.mocked(showBiometricPrompt).mockReturnValueOnce(new Promise(() => {}));
  },
  AuthNav: async () => {},
  AccountLockedNav: (app) => app.signIn(phones.eve),
  ProtectedMainStack: (app) => app.signIn(phones.ava),
};

const screensByStack = new Map<string, RouteNode[]>();
for (const node of routeNodes.filter(({ row, detours }) => !row.stack && !detours)) {
  const stack = node.way.slice(0, -1).join(' > ');
  screensByStack.set(stack, [...(screensByStack.get(stack) ?? []), node]);
}

const TEXT_ELEMENTS = /Text|TSpan/;

/** A phone ends the app over these; the test renderer doesn't mind them. */
function looseTexts(node: ReactTestRendererNode, parent = 'the root'): string[] {
  if (typeof node === 'string') return TEXT_ELEMENTS.test(parent) ? [] : [`"${node}" in ${parent}`];
  return (node.children ?? []).flatMap((child) => looseTexts(child, node.type));
}

function faultsOnScreen(): string[] {
  const isBroken = !!screen.queryByText(i18n.t('errorBoundary.title'), { includeHiddenElements: true });
  const loose = [screen.toJSON() ?? []].flat().flatMap((node) => looseTexts(node));
  return [...(isBroken ? ['the error boundary'] : []), ...loose];
}

let app: TestStore;
let openCalls = 0;

beforeAll(() => {
  // Also the tabs that this shopper wouldn't be shown.
  for (const tab of tabs) delete tab.isShown;
});
beforeEach(async () => {
  jest.spyOn(Image, 'getSize').mockImplementation((_uri, measured) => measured?.(320, 240));
  // The shop's prompts would open over the screens.
  app = await startTestStore({ hasTierAlerts: false });
  await setNotificationModalShown('yes');
  await setBiometricsEnabledStorage(false);
  NavigationService.setCurrentState(undefined);
  openCalls = 0;
  const send = getAdapter(adapter);
  httpClient.defaults.adapter = (config) => {
    openCalls += 1;
    return send(config).finally(() => (openCalls -= 1));
  };
});
afterEach(async () => {
  httpClient.defaults.adapter = adapter;
  queryClient.clear();
  await app.stop();
});

/** Until the screen has its answers, and has asked for nothing more on their account. */
export async function settle(): Promise<void> {
  for (let quietTurns = 0; quietTurns < 2; quietTurns = openCalls ? 0 : quietTurns + 1) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 30)));
  }
}

const read = async <Answer,>(path: string) => (await get(path)).data as Answer;
export const page = () => getActiveRouteName(getCurrentState());

export async function start(root: string): Promise<void> {
  await arrivals[root](app);
  render(
    <Provider store={app.store}>
      <DecisionScreenContainer />
    </Provider>,
  );
  await waitFor(() => expect(getCurrentState()?.routes[0].name).toBe(root), patiently);
  await settle();
}

const isInTabs = (stack: string) => stack.includes(' > Protected');

/** Opens the screens of all tabs, or all the others. */
export function testEveryScreen(where: 'in the tabs' | 'elsewhere'): void {
  const stacks = [...screensByStack].filter(([stack]) => isInTabs(stack) === (where === 'in the tabs'));
  test.each(stacks)(
    `on ${Platform.OS}, every screen of %s opens`,
    async (_stack, nodes) => {
      const [root] = nodes[0].way;
      await start(root);
      for (const { row, way } of nodes) {
        const params = paramsAlong(way, await sampleParams(row.name, read));
        await Promise.all(way.map(preloadRoute));
        act(() => NavigationService.navigate({ routeName: root, params } as Destination));
        const opened = page();
        const whileLoading = faultsOnScreen();
        await settle();
        expect({ opened, faults: [...whileLoading, ...faultsOnScreen()] }).toEqual({
          opened: row.name,
          faults: [],
        });
      }
    },
    TIME_FOR_A_STACK,
  );
}
