import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { LoadingView } from './LoadingView';
import { NotLoaded } from './NotLoaded';

type LazyScreen<Props extends object> = ComponentType<Props> & {
  /** Loads the code ahead, so that the screen opens without a wait. */
  preload: () => Promise<unknown>;
};

type PlaceProps<Props> = { screen: Props; hasFailed: boolean; children: ReactNode };

/**
 * A screen whose code is loaded when it is first opened: start-up pays only for the screen that it shows. Without a line
 * the shopper can try again.
 * `lazyScreen(() => import('…').then((module) => module.SomeScreen))`
 * It waits in its own place, or in the one given.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Place: ComponentType<PlaceProps<Props>> = ({ children }) => children,
): LazyScreen<Props> {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded ??= await load();
  };

  function LazyScreen(props: Props) {
    const [Ready, setReady] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);
    const open = () => {
      setHasFailed(false);
      preload().then(
        () => setReady(() => loaded),
        (error: unknown) => {
          captureException(error);
          setHasFailed(true);
        },
      );
    };
    const openFirst = useEffectEvent(() => {
      if (!Ready) open();
    });
    useEffect(() => openFirst(), []);

    if (Ready) return <Ready {...props} />;
    return (
      <Place screen={props} hasFailed={hasFailed}>
        {hasFailed ? <NotLoaded onRetry={open} /> : <LoadingView containerStyle={styles.page} />}
      </Place>
    );
  }
  return Object.assign(LazyScreen, { preload });
}

const styles = StyleSheet.create({ page: { flex: 1 } });
