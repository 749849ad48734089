import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { AppFrame } from '@/components/page/AppFrame';
import { SnackBarGlobal } from '@/components/snackBar/SnackBarGlobal';
import { theme } from '@/components/styles/theme';
import { stateStore } from '@/core/store/store';
import { DialogHost } from '@/platform/dialogs';

import { CatalogueUI } from './CatalogueUI';

/** The catalogue as an app of its own. */
export function CatalogueApp() {
  return (
    <Provider store={stateStore}>
      <GestureHandlerRootView style={styles.fill}>
        <SafeAreaProvider>
          <AppFrame>
            <SafeAreaView style={styles.page}>
              <CatalogueUI />
            </SafeAreaView>
          </AppFrame>
          <SnackBarGlobal />
          <DialogHost />
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, backgroundColor: theme.colors.background },
});
