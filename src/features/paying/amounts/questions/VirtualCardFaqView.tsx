/*
 * Answers questions about the lasting card in a list of fold-outs, with a row below that leads to
 * reporting fraud. The spending limit is read from the store and quoted in one answer, but only
 * for a shopper in good standing. Which question is open is the screen's sole local state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { Card } from '@/components/containers/Card';
import { Divider } from '@/components/modals/Divider';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { FoldOut } from '@/components/select/FoldOut';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useCardTokens } from '@/features/paying/cardTab/model/useCardTokens';
import { useStanding } from '@/features/paying/spendingPower/model/useStanding';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { NumberedSteps } from '../common/NumberedSteps';
import { splitPaymentSteps } from '../explainers/SplitPaymentModalView';

/** A member who builds credit has a limit of that programme's. */
function selectSpendingLimit(state: RootState): number {
  const status = selectVorplaUp(state);
  // A missing status or level counts as 0, and so as no membership.
  const isMember = (status?.vorpla_up_status?.level ?? 0) > 0;
  // Takes the first amount that isn't empty: the programme's for members, then the profile's, then
  // 0. For a non-member with 15000 cents in the profile, the first part is false and the result is
  // 15000. Because of ||, a programme limit of 0 is passed over just as a missing one is.
  return (
    (isMember && status?.credit_limit?.available_credit_limit_in_cents) ||
    selectProfile(state)?.credit_limit?.available_credit_limit_in_cents ||
    0
  );
}

/** The questions about the lasting card. */
export function VirtualCardFaqView() {
  const navigation = useNavigation();
  const tokens = useCardTokens();
  const limit = i18n.formatCents(useAppSelector(selectSpendingLimit));
  // Any other standing gets the text that withholds the amount.
  const isLimitShown = useStanding() === 'good';
  // Position of the open question, undefined when all are closed. A single number means that
  // opening one closes the other.
  const [open, setOpen] = useState<number>();
  const prose = (text: string) => (
    <VorplaTextV2 dynamicType="Body" color="info" style={styles.answer}>
      {text}
    </VorplaTextV2>
  );
  // Built on each render, so the limit and the standing in the answers stay current. The titles
  // double as React keys and must differ from one another.
  const questions = [
    {
      title: i18n.t('virtualCardHowToUse.howvirtualcard'),
      answer: <NumberedSteps steps={splitPaymentSteps()} />,
    },
    {
      title: i18n.t('virtualCardHowToUse.whatPaymentMethod'),
      answer: prose(i18n.t('virtualCardHowToUse.whatPaymentMethodDescription')),
    },
    {
      title: i18n.t('virtualCardHowToUse.howMuchSpend'),
      answer: prose(
        isLimitShown
          ? i18n.t('virtualCardHowToUse.howMuchSpendDescription', { limit })
          : i18n.t('vorplaSP.none.withheld.text'),
      ),
    },
  ];

  // Pressing the open question closes it. The card tokens travel along as parameters of the fraud
  // report's first step.
  return (
    <Page>
      <Card>
        {questions.map(({ title, answer }, index) => (
          <View key={title}>
            {index > 0 && <Divider />}
            <FoldOut
              title={title}
              isOpen={open === index}
              onPress={() => setOpen(open === index ? undefined : index)}
            >
              {answer}
            </FoldOut>
          </View>
        ))}
      </Card>
      <Section title={i18n.t('vcFaqPage.support')}>
        <Card>
          <Row
            title={i18n.t('reportFraud')}
            onPress={() => navigation.navigate('ReportFraudStepOne', tokens)}
          />
        </Card>
      </Section>
    </Page>
  );
}

const styles = StyleSheet.create({ answer: { paddingBottom: Spacing.EIGTH } });
