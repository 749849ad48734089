import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Alert } from '@/components/messages/Alert';
import { RetryNote } from '@/components/messages/RetryNote';
import { getPaymentMethodsRequest } from '../model/paymentMethodActions';
import {
  selectAreMethodsOutdated,
  selectAreMethodsRefreshing,
  selectPaymentMethodsStatus,
} from '../model/paymentMethodSelectors';

type Props = { style?: StyleProp<ViewStyle> };

/** A quicker answer isn't worth moving the list for. */
const SLOW_MS = 2000;

/** Over a list that is slow to load, or failed to: who misses a method in it would add it a second time. */
export function OutdatedMethodsNote({ style }: Props) {
  const dispatch = useAppDispatch();
  const isRefreshing = useAppSelector(selectAreMethodsRefreshing);
  const isOutdated = useAppSelector(selectAreMethodsOutdated);
  const isMissing = useAppSelector(selectPaymentMethodsStatus) === 'error';
  if (!isOutdated && !isMissing) return isRefreshing ? <SlowNote style={style} /> : null;
  return (
    <RetryNote
      text={i18n.t(isMissing ? 'paymentMethodsNotLoaded' : 'paymentMethodsOutdated')}
      onRetry={() => dispatch(getPaymentMethodsRequest())}
      style={style}
    />
  );
}

function SlowNote({ style }: Props) {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SLOW_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isSlow) return null;
  return <Alert color="info" subTitle={i18n.t('paymentMethodsRefreshing')} containerStyle={style} />;
}
