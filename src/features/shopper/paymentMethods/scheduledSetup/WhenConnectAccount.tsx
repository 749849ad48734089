/*
 * Asks whether to enter a bank account now or to let the present method pay for the time being.
 * The scheduled default is looked at first, then the default for first payments, and
 * `useCardOption` turns that method into the texts and the action for the second answer. The
 * choice itself lives in `SetupChoice`.
 */
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { selectDefaultMethod, selectDownDefaultMethod } from '../model/paymentMethodSelectors';
import { useFeeDisclosureOf } from '../model/useFeeDisclosure';
import { addBankByHand, SetupChoice } from './SetupChoice';
import { useCardOption } from './useCardOption';

/** Is the bank account linked now, or does the card pay for the time being? */
export function WhenConnectAccount() {
  const scheduled = useAppSelector(selectDefaultMethod);
  const first = useAppSelector(selectDownDefaultMethod);
  // Who has just added their first card has no other method yet.
  const { isBusy, page, fee, lastFour, keepCard } = useCardOption(scheduled ?? first);
  useFeeDisclosureOf(undefined);
  // If the method is a bank account, `lastFour` and `fee` are both missing, so the second answer
  // shows its title alone and doesn't call the account a card.
  return (
    <SetupChoice
      page={page}
      title={i18n.t('WhenConnectAccount.title')}
      options={{
        bank: { title: i18n.t('WhenConnectAccount.option1') },
        card: {
          title: i18n.t('WhenConnectAccount.option2'),
          subtitle: lastFour ? i18n.t('WhenConnectAccount.option2Subtitle', lastFour) : undefined,
          additionalSubtitle: fee ? i18n.t('WhenConnectAccount.option2SubtitleHighlight', fee) : undefined,
          additionalSubtitleStyle: styles.highlight,
        },
      }}
      button={(chosen) => (
        <PageButton
          title={i18n.t('WhenConnectAccount.button')}
          isLoading={isBusy}
          onPress={() => {
            // Nothing happens before an answer is chosen.
            if (chosen === 'bank') addBankByHand();
            else if (chosen === 'card') keepCard();
          }}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ highlight: { fontWeight: '600', marginTop: Spacing.EIGTH } });
