/*
 * Lets the shopper link a bank account online or by entering it by hand, with a foot that changes
 * with the choice. The online way needs the provider's configuration from the store and runs
 * inside `PlaidView`; the other opens a form through `addBankByHand`. Both end on the card tab
 * when they succeed.
 */
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { PageButton } from '@/components/page/PageButton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { BankLinkButtonFace } from '../bankLink/BankLinkButtonFace';
import { PlaidLogo } from '../bankLink/PlaidLogo';
import { useBankLinkData } from '../bankLink/useBankLinkData';
import { PlaidView } from '../bankLink/PlaidView';
import {
  selectBankProviderConfig,
  selectDownDefaultMethod,
  selectManualLoginForm,
} from '../model/paymentMethodSelectors';
import { addBankByHand, backToCardTab, SetupChoice } from './SetupChoice';

/** By signing in to the bank, or by typing the account's numbers? */
export function HowLinkBankAccount() {
  // Called for its effects; what the page needs is read from the store below.
  useBankLinkData();
  const config = useAppSelector(selectBankProviderConfig);
  const manualLoginForm = useAppSelector(selectManualLoginForm);
  const card = useAppSelector(selectDownDefaultMethod);
  // Shared by both kinds of button, so the wording stays the same when the choice changes.
  const title = i18n.t('HowLinkBankAccount.button');
  // The foot has three states. With `manual` or no choice it is a plain button, which does nothing
  // until something is chosen. With `plaid` it is the Plaid view around a button face, or no
  // button at all as long as `config` is missing.
  return (
    <SetupChoice
      title={i18n.t('HowLinkBankAccount.title')}
      options={{
        plaid: {
          title: i18n.t('HowLinkBankAccount.option1'),
          subtitle: i18n.t('HowLinkBankAccount.option1Subtitle'),
          additionalSubtitle: i18n.t('linkBankOnlineNote'),
          institutionLogo: <PlaidLogo />,
        },
        manual: {
          title: i18n.t('HowLinkBankAccount.option2'),
          subtitle: i18n.t('HowLinkBankAccount.option2Subtitle'),
          additionalSubtitle: i18n.t('linkBankManualNote'),
        },
      }}
      button={(chosen) =>
        chosen !== 'plaid' ? (
          <PageButton title={title} onPress={() => chosen && addBankByHand()} />
        ) : config ? (
          <PlaidView
            token={config.token ?? ''}
            manualLoginForm={manualLoginForm}
            schedDefaultPaymentMethod={card}
            onSuccess={backToCardTab}
          >
            <BankLinkButtonFace title={title} />
          </PlaidView>
        ) : null
      }
    >
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {i18n.t('SelectBankMethodView.legalMessage')}
      </VorplaTextV2>
    </SetupChoice>
  );
}
