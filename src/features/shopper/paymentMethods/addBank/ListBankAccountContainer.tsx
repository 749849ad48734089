/*
 * Lets the shopper pick one bank account from the list that the opener passes in the route.
 * Accounts with a deposit state are filtered out, the first of the rest is preselected, and
 * "continue" hands the selected one to onSelect. The page changes nothing itself, and it goes back
 * if it was opened without a list.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { tell } from '@/core/utils/tell';
import { BankLink } from '@/components/illustrations/BankLink';
import { RadioBox } from '@/components/inputs/RadioBox';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { MethodBox } from '../common/MethodBox';
import { typeNameOf } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';

/**
 * Joins institution, type and short number, so that two accounts at one bank can be told apart.
 */
const describeBank = (account: PaymentMethodAccount) =>
  i18n.t('bankAcctTitle', {
    accountInstitution: account.institution_name,
    accountType: typeNameOf(account),
    accountShortID: account.account_short_id,
  });

/** One of the bank accounts that can pay already. Its opener decides what follows. */
export function ListBankAccountContainer() {
  const { accountList, onSelect } = useRouteParams<'SelectBank'>();
  const navigation = useNavigation();
  // The opener may pass all its accounts; those with a non-zero microdeposit_state are dropped
  // here.
  const accounts = (accountList ?? []).filter((account) => !account.microdeposit_state);
  // Keeps the token and not the account, so the choice still holds when the list arrives with new
  // objects.
  const [token, setToken] = useState<string>();
  // Undefined only for an empty list. With accounts A and B and no tap yet, it is A; after a tap
  // on B, it is B; should B vanish, it is A again.
  const selected = accounts.find((account) => account.token === token) ?? accounts[0];
  // A missing list closes the screen, while an empty one shows the empty state. Navigation belongs
  // in an effect, not in the render.
  useEffect(() => {
    if (!accountList) navigation.goBack();
  }, [accountList, navigation]);

  // Without a selected account there is no button either. A single account is a plain row, since
  // there is nothing to choose.
  return (
    <Page
      empty={!selected && <EmptyState picture={<BankLink width={180} />} title={i18n.t('linkBankNone')} />}
      foot={
        selected && <PageButton title={i18n.t('continue')} onPress={() => tell(() => onSelect(selected))} />
      }
    >
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
        {i18n.t(accounts.length > 1 ? 'linkBankTopText2' : 'linkBankTopText3')}
      </VorplaTextV2>
      <View fsClass="fs-mask">
        <MethodBox>
          {accounts.map((account) =>
            accounts.length > 1 ? (
              <RadioBox
                key={account.token}
                title={describeBank(account)}
                isSelected={account === selected}
                onPress={() => setToken(account.token)}
              />
            ) : (
              <Row key={account.token} icon="account-balance" title={describeBank(account)} />
            ),
          )}
        </MethodBox>
      </View>
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {i18n.t('linkBankBottomText')}
      </VorplaTextV2>
    </Page>
  );
}
