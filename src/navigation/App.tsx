import { Provider } from 'react-redux';
import { stateStore } from '@/core/store/store';
import { DecisionScreenContainer } from './decision/DecisionScreenContainer';

export function App() {
  return (
    <Provider store={stateStore}>
      <DecisionScreenContainer />
    </Provider>
  );
}
