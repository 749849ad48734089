import { lazy, Suspense } from 'react';
import { StatusBar } from 'react-native';

import { LoadingView } from '@/components/containers/LoadingView';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { useAppTheme } from '@/components/styles/theme';

/** The stories are loaded when the screen is first drawn, and never by a shopper's build. */
const CatalogueUI = lazy(() => import('./CatalogueUI').then((module) => ({ default: module.CatalogueUI })));

/** The catalogue as a screen of the app, for builds that aren't for shoppers. */
export function MenuView({ navigation }: { navigation: { isFocused: () => boolean } }) {
  const { dark, colors } = useAppTheme();
  return (
    <StyledSafeArea>
      {navigation.isFocused() && (
        <StatusBar
          animated
          barStyle={dark ? 'light-content' : 'dark-content'}
          backgroundColor={colors.background}
        />
      )}
      <Suspense fallback={<LoadingView containerStyle={{ flex: 1 }} />}>
        <CatalogueUI />
      </Suspense>
    </StyledSafeArea>
  );
}
