import { lazy, Suspense, useState, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingView } from './LoadingView';

type LazyScreen<Props extends object> = ComponentType<Props> & {
  /** Loads the code ahead, so that the screen opens without a wait. */
  preload: () => Promise<unknown>;
};

/**
 * A screen whose code is loaded when it is first opened: start-up pays only for the screen that it shows.
 * `lazyScreen(() => import('…').then((module) => module.SomeScreen))`
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): LazyScreen<Props> {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded = await load();
    return { default: loaded };
  };
  const Loaded = lazy(preload) as unknown as ComponentType<Props>;

  function LazyScreen(props: Props) {
    // What is there already is drawn at once: a suspended screen shows its dots for a while even then.
    const [Ready] = useState(() => loaded);
    if (Ready) return <Ready {...props} />;
    return (
      <Suspense fallback={<LoadingView containerStyle={styles.page} />}>
        <Loaded {...props} />
      </Suspense>
    );
  }
  return Object.assign(LazyScreen, { preload });
}

const styles = StyleSheet.create({ page: { flex: 1 } });
