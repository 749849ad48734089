/*
 * Offers two ways to pay the later instalments and acts on the chosen one when the button is
 * pressed. `useCardOption` supplies the loading state, the fee, the card's last digits and the
 * action that keeps the card; `SetupChoice` holds the choice and passes it to the button. The bank
 * answer only leads on to another page, while the card answer is saved from here.
 */
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { LegalText } from '@/components/links/LegalText';
import { PageButton } from '@/components/page/PageButton';
import { selectDownDefaultMethod } from '../model/paymentMethodSelectors';
import { useFeeDisclosureOf } from '../model/useFeeDisclosure';
import { SetupChoice } from './SetupChoice';
import { useCardOption } from './useCardOption';

/** After a first card was added: does a bank account pay the later instalments, or that card? */
export function ConnectPaymentForScheduledPayments() {
  const navigation = useNavigation();
  const card = useAppSelector(selectDownDefaultMethod);
  const { isBusy, page, fee, lastFour, keepCard } = useCardOption(card);
  useFeeDisclosureOf(card ? card.token : null);
  const url = ConfigMap.getCurrent().legalUrls.nonElectronicPaymentOptions ?? '';
  // The card's title stays empty until its digits are known, and the line about the fee is left
  // out when there is none. The legal text is for US users.
  return (
    <SetupChoice
      page={page}
      title={i18n.t('ConnectPaymentForScheduledPayments.title')}
      options={{
        bank: { title: i18n.t('ConnectPaymentForScheduledPayments.option1') },
        card: {
          title: lastFour ? i18n.t('ConnectPaymentForScheduledPayments.option2', lastFour) : '',
          subtitle: fee ? i18n.t('ConnectPaymentForScheduledPayments.option2Subtitle', fee) : undefined,
        },
      }}
      button={(chosen) => (
        <PageButton
          title={i18n.t('ConnectPaymentForScheduledPayments.button')}
          isLoading={isBusy}
          onPress={() => {
            // A press before anything is chosen does nothing.
            if (chosen === 'bank') navigation.navigate('WhenConnectCheckingAccount');
            else if (chosen === 'card') keepCard();
          }}
        />
      )}
    >
      {ConfigMap.isUserUS() && (
        <LegalText
          dynamicType="Caption1"
          parts={[
            { text: i18n.t('ConnectPaymentForScheduledPayments.subtitle1'), url },
            i18n.t('ConnectPaymentForScheduledPayments.subtitle2'),
          ]}
        />
      )}
    </SetupChoice>
  );
}
