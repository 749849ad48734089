/*
 * Shows the widget catalogue with the surroundings its widgets need: store, query client,
 * gestures, safe areas and a navigator. The navigator wrapper is made once when the module loads
 * and then draws CatalogueUI inside the page frame, with the hosts for snack bars, alerts and
 * dialogs beside it.
 */
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { QueryClientProvider } from '@tanstack/react-query';
import { Provider } from 'react-redux';

import { DropdownAlert } from '@/components/messages/DropdownAlert';
import { AppFrame } from '@/components/page/AppFrame';
import { SnackBarGlobal } from '@/components/snackBar/SnackBarGlobal';
import { theme } from '@/components/styles/theme';
import { queryClient } from '@/core/store/queryClient';
import { stateStore } from '@/core/store/store';
import { DialogHost } from '@/platform/dialogs';

import { CatalogueUI } from './CatalogueUI';
import { inNavigator } from './inNavigator';

/** Widgets find here what the app has around them. */
const withNavigation = inNavigator();

/** The catalogue as an app of its own. */
export function CatalogueApp() {
  // The store and the query client are outermost, so that the page and the message hosts alike can
  // reach them. The hosts come after AppFrame and outside the page's SafeAreaView, so its padding
  // does not apply to them.
  return (
    <Provider store={stateStore}>
      <QueryClientProvider client={queryClient}>
        <GestureHandlerRootView style={styles.fill}>
          <SafeAreaProvider>
            <AppFrame>
              <SafeAreaView style={styles.page}>
                {withNavigation(() => (
                  <CatalogueUI />
                ))}
              </SafeAreaView>
            </AppFrame>
            <SnackBarGlobal />
            <DropdownAlert />
            <DialogHost />
          </SafeAreaProvider>
        </GestureHandlerRootView>
      </QueryClientProvider>
    </Provider>
  );
}

/**
 * Without flex: 1 the page would take only the height of its content.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, backgroundColor: theme.colors.background },
});
