import type { StyleProp, ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { RetryNote } from '@/components/messages/RetryNote';
import { getPaymentMethodsRequest } from '../paymentMethodActions';
import { selectAreMethodsOutdated } from '../paymentMethodSelectors';

/** Over a list that couldn't be loaded again: who misses a new method in it would add it a second time. */
export function OutdatedMethodsNote({ style }: { style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  if (!useAppSelector(selectAreMethodsOutdated)) return null;
  return (
    <RetryNote
      text={i18n.t('paymentMethodsOutdated')}
      onRetry={() => dispatch(getPaymentMethodsRequest())}
      style={style}
    />
  );
}
