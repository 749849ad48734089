/*
 * Offers two ways to add a bank account, signing in to the bank or typing the numbers, as rows of
 * one card, with the accounts already linked below when the route asks for them. Pressing a row
 * navigates on, and the route's onSuccess is handed along, so the next screen reports the result
 * and not this one.
 */
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Card } from '@/components/containers/Card';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { navigateToAddBankByHand, navigateToPlaidInterstitial } from '../model/addPaymentMethodRoutes';
import { useBankLinkData } from '../bankLink/useBankLinkData';
import { LinkedBankAccounts } from './LinkedBankAccounts';

/** The ways to a new bank account, and how long each takes. */
export function SelectBankMethodContainer() {
  // A route without the two flags counts as neither a vorplaUp visit nor one that lists accounts.
  const { onSuccess, vorplaUp = false, showAccountList = false } = useRouteParams<'SelectBankMethod'>();
  // Called for its effect alone; nothing it may return is used here.
  useBankLinkData();

  const addByHand = () => {
    const events = vorplaUp ? GAEventCatalog.VorplaUp : GAEventCatalog.PaymentMethodManagement;
    events.AddBankManuallyPressed();
    navigateToAddBankByHand({ onSuccess, navigatingFrom: 'default', vorplaUp: false });
  };
  // The wrapper calls onSuccess without arguments and does nothing if the route gave none.
  const signIn = () =>
    navigateToPlaidInterstitial({ isVorplaUp: vorplaUp, onPlaidSuccess: () => onSuccess?.() });

  // The icon doubles as the React key of its row, so a further way needs an icon of its own.
  const ways = [
    {
      icon: 'account-balance',
      title: i18n.t('selectBankMethod.signIn'),
      note: i18n.t('selectBankMethod.signInNote'),
      onPress: signIn,
    },
    {
      icon: 'edit',
      title: i18n.t('linkBankManualHeader'),
      note: i18n.t('linkBankManualNote'),
      onPress: addByHand,
    },
  ];
  return (
    <Page>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
        {i18n.t('selectBankMethod.heading')}
      </VorplaTextV2>
      <Card shadow="none">
        {ways.map(({ icon, title, note, onPress }) => (
          <Row
            key={icon}
            left={<VorplaIcon icon={icon} variant="standard" color="secondary" size="medium" />}
            title={title}
            subtitle={note}
            onPress={onPress}
          />
        ))}
      </Card>
      {showAccountList ? <LinkedBankAccounts vorplaUp={vorplaUp} onSuccess={onSuccess} /> : null}
    </Page>
  );
}
