import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { getConnection } from '@/platform/network';
import type { FailureCause } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { adviceFor } from '@/core/utils/failureAdvice';
import { LoadingView } from './LoadingView';
import { NotLoaded } from './NotLoaded';

type LazyScreen<Props extends object> = ComponentType<Props> & {
  /** Loads the code ahead, so that the screen opens without a wait. */
  preload: () => Promise<unknown>;
};

type PlaceProps<Props> = { screen: Props; hasFailed: boolean; children: ReactNode };

/**
 * A screen whose code is loaded when it is first opened: start-up pays only for the screen that it shows.
 * `lazyScreen(() => import('…').then((module) => module.SomeScreen))`
 * If the code can't be loaded, for instance offline, an error with "try again" shows. The loading and the
 * error view are drawn where the screen would be, or inside `Place` if one is passed.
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
    const [failure, setFailure] = useState<FailureCause>();
    const open = () => {
      setFailure(undefined);
      preload().then(
        () => setReady(() => loaded),
        async (error: unknown) => {
          captureException(error);
          setFailure((await getConnection()).isConnected ? 'other' : 'line');
        },
      );
    };
    const openFirst = useEffectEvent(() => {
      if (!Ready) open();
    });
    useEffect(() => openFirst(), []);

    if (Ready) return <Ready {...props} />;
    return (
      <Place screen={props} hasFailed={!!failure}>
        {failure ? (
          <NotLoaded text={`${i18n.t('page.notLoaded')} ${adviceFor(failure)}`} onRetry={open} />
        ) : (
          <LoadingView containerStyle={styles.page} />
        )}
      </Place>
    );
  }
  return Object.assign(LazyScreen, { preload });
}

const styles = StyleSheet.create({ page: { flex: 1 } });
