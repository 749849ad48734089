import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { onURL } from '@/platform/linking';
import { startAddress } from '@/platform/startAddress';
import { buildSettings } from '@/core/config/buildSettings';
import { canHandleUniversalLink } from './deepLinks/linkRules';

type AnyState = PartialState<NavigationState> | NavigationState;

const domain = buildSettings.SERVICE_DOMAIN || 'vorpla.example';

const orderScreens = {
  OrdersList: '',
  OrderDetails: ':orderUUID',
  // The address that reminders carry.
  PaymentReschedule: { path: 'customer/reschedule/:orderUUID/:paymentUUID', exact: true },
};
const accountScreens = {
  Menu: '',
  Profile: 'profile',
  VerifyEmail: 'verify-email/:token',
  PaymentMethods: 'payment-methods',
  Address: 'addresses',
  Security: 'security',
  TurnOnFaceID: 'security/face-id',
  ResetPIN: 'reset-pin/:token',
};

/** Steps of signing in hang together: none of them can be opened by its address alone. */
const signInSteps = {
  CountryPicker: 'country',
  PhoneOTP: 'sign-in/code',
  EmailOTP: 'sign-in/email-code',
  EnterEmail: 'sign-in/email',
  VerifyPin: 'sign-in/pin',
  Signup: 'sign-up',
  BillingAddress: 'sign-up/billing-address',
  HomeAddress: 'sign-up/home-address',
};

/**
 * The other screens of an order live on what they were handed, which no address can hold. They keep the address of the
 * screen that they were opened from, so that reloading the page leads back there.
 */
function routesWithAddress<State extends AnyState>(state: State): State {
  if (state.routes[0]?.name !== 'OrdersList') return state;
  const routes = state.routes.filter(({ name }) => name in orderScreens);
  return { ...state, routes, index: routes.length - 1 };
}

/** Callbacks and records travel as parameters between screens; an address keeps plain values only. */
function withPlainParams<State extends AnyState>(whole: State): State {
  const state = routesWithAddress(whole);
  return {
    ...state,
    routes: state.routes.map((route) => ({
      ...route,
      params:
        route.params &&
        Object.fromEntries(
          Object.entries(route.params).filter(([, value]) =>
            ['string', 'number', 'boolean'].includes(typeof value),
          ),
        ),
      state: route.state && withPlainParams(route.state as AnyState),
    })),
  } as State;
}

/** Which addresses show which screens, in the browser and for the links that name a screen by its path. */
export const linking: LinkingOptions<object> = {
  prefixes: ['vrpl://', `https://www.${domain}`, `https://shop.${domain}`],
  config: {
    screens: {
      SplashNav: '',
      AuthNav: { screens: { Landing: 'welcome', VerifyPhone: 'sign-in', ...signInSteps } },
      AccountLockedNav: {
        path: 'locked',
        initialRouteName: 'AccountLockedView',
        screens: { AccountLockedView: '', FraudAccountZendeskFormView: 'help' },
      },
      ProtectedMainStack: {
        screens: {
          Protected: {
            screens: {
              // What an address opens has its list or menu below it, to go back to. A tab has its own address from its
              // first moment on, when its screens are still being loaded.
              Orders: { path: 'orders', initialRouteName: 'OrdersList', screens: orderScreens },
              Account: { path: 'account', initialRouteName: 'Menu', screens: accountScreens },
            },
          },
        },
      },
    },
  } as LinkingOptions<object>['config'],
  getPathFromState: (state, options) => {
    // The splash has no place of its own: whoever reloads the page meanwhile still gets where they wanted.
    if (startAddress && state.routes[state.index ?? 0].name === 'SplashNav') return startAddress;
    return getPathFromState(withPlainParams(state), options);
  },
  getStateFromPath: (path, options) => {
    const { pathname } = new URL(path, 'https://app');
    if (Object.values(signInSteps).includes(pathname.replace(/^\/|\/$/g, ''))) return undefined;
    return getStateFromPath(path, options);
  },
  // A running app gets its links from the attribution partner, which knows what stands behind them. What carries none of
  // their marks names a screen by its path, as the links of our e-mails do.
  subscribe: (follow) => onURL((url) => !canHandleUniversalLink(url) && follow(url)),
};
