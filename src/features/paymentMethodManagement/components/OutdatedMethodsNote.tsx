import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Alert } from '@/components/messages/Alert';
import { getPaymentMethodsRequest } from '../paymentMethodActions';
import { selectAreMethodsOutdated } from '../paymentMethodSelectors';

/** Over a list that couldn't be loaded again: who misses a new method in it would add it a second time. */
export function OutdatedMethodsNote({ style }: { style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  if (!useAppSelector(selectAreMethodsOutdated)) return null;
  return (
    <Alert color="warning" subTitle={i18n.t('paymentMethodsOutdated')} containerStyle={style}>
      <BaseButton
        text={i18n.t('tryAgain')}
        onPress={() => dispatch(getPaymentMethodsRequest())}
        style={styles.retry}
      />
    </Alert>
  );
}

const styles = StyleSheet.create({ retry: { alignSelf: 'flex-start' } });
