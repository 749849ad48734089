import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';

type RescheduleFeeAlertProps = {
  callback: (answer: 'cancel' | 'OK') => void;
  /** In cents. */
  reschedulingFee: number;
};

/** Asks whether the fee is worth it. Once for each time it is mounted: a second "OK" would accept a second fee. */
export function RescheduleFeeAlert({ callback, reschedulingFee }: RescheduleFeeAlertProps) {
  const ask = useEffectEvent(() => {
    const fee = i18n.formatCents(reschedulingFee);
    showAlert(
      i18n.t('reschedulingFeeAlertTitle', { fee }),
      i18n.t('reschedulingFeeAlertDescription'),
      [
        {
          text: i18n.t('reschedulingFeeAlertCancelButton'),
          style: 'cancel',
          onPress: () => callback('cancel'),
        },
        { text: i18n.t('reschedulingFeeAlertOKButton'), onPress: () => callback('OK') },
      ],
      { cancelable: false },
    );
  });
  useEffect(() => ask(), []);
  return <View style={styles.box} />;
}

const styles = StyleSheet.create({ box: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
