import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { stateStore } from '@/core/store/store';
import { DecisionScreenContainer } from './decision/DecisionScreenContainer';

export function App() {
  return (
    <Provider store={stateStore}>
      <SafeAreaProvider>
        <DecisionScreenContainer />
      </SafeAreaProvider>
    </Provider>
  );
}
