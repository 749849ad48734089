import { lazy, Suspense, type ComponentType } from 'react';
import { LoadingView } from './LoadingView';

/**
 * A screen whose code is loaded when it is first opened: start-up pays only for the screen that it shows.
 * `lazyScreen(() => import('…').then((module) => module.SomeScreen))`
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  const Loaded = lazy(async () => ({ default: await load() })) as unknown as ComponentType<Props>;
  return function LazyScreen(props: Props) {
    return (
      <Suspense fallback={<LoadingView containerStyle={{ flex: 1 }} />}>
        <Loaded {...props} />
      </Suspense>
    );
  };
}
