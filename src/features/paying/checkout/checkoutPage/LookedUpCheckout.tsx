import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingFullScreen } from '@/components/containers/LoadingFullScreen';
import { closeAction } from '@/components/modals/headerActions';
import { i18n } from '@/core/i18n/i18n';
import { UnconfirmedOrder } from '../errors/UnconfirmedOrder';
import type { usePaying } from '../model/checkoutPageHooks';

type Props = {
  purchase: Pick<ReturnType<typeof usePaying>, 'isChecking' | 'isUnconfirmed' | 'checkAgain'>;
  /** Leaves a purchase of which nobody can tell whether it was made. */
  onLeave: () => void;
  children: ReactNode;
};

/** Covers a checkout's page while its purchase is looked up, and takes its place where nobody can be asked. */
export function LookedUpCheckout({ purchase, onLeave, children }: Props) {
  const { isChecking, isUnconfirmed, checkAgain } = purchase;
  if (isUnconfirmed) {
    return (
      <UnconfirmedOrder
        header={{
          title: i18n.t('checkout.title'),
          actionRight: isChecking ? undefined : closeAction(onLeave),
        }}
        isChecking={isChecking}
        onCheckAgain={checkAgain}
      />
    );
  }
  return (
    <View style={styles.fill}>
      <View style={styles.fill} aria-hidden={isChecking} {...{ inert: isChecking }}>
        {children}
      </View>
      {isChecking && (
        <LoadingFullScreen
          customStyle={StyleSheet.absoluteFill}
          title={i18n.t('checkout.checking')}
          subTitle={i18n.t('checkout.checkingText')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
