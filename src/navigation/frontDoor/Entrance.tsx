import {
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
  type ComponentType,
} from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { isFrontDoorOpen, onFrontDoor } from '@/features/shopper/auth/model/frontDoor';
import { FrontDoor } from './FrontDoor';
import { loadApp } from './loadApp';
import { useBehindFrontDoor } from './useBehindFrontDoor';

/** Until the browser has told: what is drawn first needn't wait for it. */
const metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
};

/** The front door, if there is one, and behind it the app as soon as it has come. */
export function Entrance({ country }: { country: string | undefined }) {
  const [loaded, setLoaded] = useState<{ App?: ComponentType }>({});
  const { App } = useBehindFrontDoor(loaded);
  const isOpen = useSyncExternalStore(onFrontDoor, isFrontDoorOpen);
  useKeptFocus(isOpen);

  useEffect(() => {
    loadApp().then((Loaded) => setLoaded({ App: Loaded }));
  }, []);

  return (
    <SafeAreaProvider initialMetrics={metrics}>
      {App && <App />}
      {isOpen && country && <FrontDoor country={country} />}
    </SafeAreaProvider>
  );
}

/** Whoever had reached a button of the front door by keyboard is on the same one afterwards. */
function useKeptFocus(isOpen: boolean): void {
  const focused = useRef<string | undefined>(undefined);
  useEffect(() => {
    if (!isOpen) return undefined;
    const remember = ({ target }: FocusEvent) => {
      focused.current = (target as HTMLElement).dataset.testid;
    };
    document.addEventListener('focusin', remember);
    return () => document.removeEventListener('focusin', remember);
  }, [isOpen]);
  useLayoutEffect(() => {
    if (isOpen || !focused.current || document.activeElement !== document.body) return;
    document.querySelector<HTMLElement>(`[data-testid="${focused.current}"]`)?.focus({ preventScroll: true });
  }, [isOpen]);
}
