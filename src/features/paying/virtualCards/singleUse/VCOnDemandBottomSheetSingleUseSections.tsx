/*
 * Lists the questions about single-use cards as an accordion, with a row below that opens the
 * tutorial. One id in state says which answer is open, and each collapsible is told from outside
 * whether it is shut. Answers are built anew on each render from translated parts, some with a
 * link in the middle and one with the shopper's spending power. Presses are logged with the card
 * placement, apart from the tutorial's, which has an event of its own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { type LegalPart, LegalText } from '@/components/links/LegalText';
import { GUTTER } from '@/components/page/frame';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { Collapse } from '@/components/select/Collapse';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useOnSubscriptionPress } from '@/features/paying/plans/model/usePlanPress';
import { SINGLE_USE_CARD_HELP_GROUP } from '@/features/paying/amounts/model/explainerConstants';
import { useShownSpendingPower } from '@/features/paying/spendingPower/model/useStanding';
import { showGroupsInHelpCenterZendesk } from '@/features/shopper/support/model/helpCenter';
import { Rule } from '../card/Rule';
import { useCardPlacement } from '../model/useCardPlacement';
import { FirstVCShowModal } from './FirstVCShowModal';

/**
 * The prefix of the translation keys. The second entry of a pair completes it: "fees" gives
 * "vcSingleUseCardBottomSheet.faq.fees.question".
 */
const FAQ = 'vcSingleUseCardBottomSheet.faq';

/** The ids are those that analytics knows, the colon included. */
const questions = [
  ['q-whats-suc', 'whatIs'],
  ['q-how-use-suc', 'howToUse'],
  ['q-how-cancel-suc', 'howToCancel'],
  ['q-incur-fee-new-suc', 'fees'],
  ['q-purc-low-suc-amt', 'lowerAmount'],
  ['q-suc-can-expire', 'expiration'],
  ['q-how-mu-exp-suc:', 'spendingPower'],
  ['q-pay-meth-suc', 'paymentMethod'],
  ['q-look-info-vc', 'moreInfo'],
] as const;

type Props = {
  /**
   * Drops both headings, the one above the questions and the one above the tutorial, for a
   * surrounding sheet that has a title already.
   */
  hideHeading?: boolean;
  /** A link leads to another screen: a sheet around the questions has to go. */
  onLeave?: () => void;
};

/** Questions about single-use cards, one open at a time, and the way to the tutorial. */
export function VCOnDemandBottomSheetSingleUseSections({ hideHeading, onLeave }: Props) {
  const profile = useAppSelector(selectProfile);
  const place = useCardPlacement();
  const openPlans = useOnSubscriptionPress(useNavigation());
  // Undefined while all questions are shut. Since there is room for one id only, opening a
  // question shuts the one before.
  const [openId, setOpenId] = useState<string>();
  const [isTutorialOpen, setIsTutorialOpen] = useState(false);
  const spendingPower = useShownSpendingPower();

  // The keys must match the topics that answerTo treats as linked, since it looks the handler up
  // by topic.
  const links = {
    fees: () => {
      // Runs before the plans are opened, so that a sheet around the questions is told to close
      // first.
      onLeave?.();
      openPlans();
    },
    moreInfo: () => showGroupsInHelpCenterZendesk(profile, [SINGLE_USE_CARD_HELP_GROUP]),
  };
  // An answer takes one of three forms. A linked topic such as "fees" gives three parts, the
  // middle one pressable. Spending power that is undefined gives the withheld text. Everything
  // else gives one text, as "expiration" does. A spending power of 0 is a known amount and is
  // shown as such. The amount is passed to each plain answer, and the fallback to 0 only serves
  // topics other than spending power.
  const answerTo = (topic: (typeof questions)[number][1]): LegalPart[] =>
    topic === 'fees' || topic === 'moreInfo'
      ? [
          i18n.t(`${FAQ}.${topic}.answer.part1`),
          { text: i18n.t(`${FAQ}.${topic}.answer.part2`), onPress: links[topic] },
          i18n.t(`${FAQ}.${topic}.answer.part3`),
        ]
      : topic === 'spendingPower' && spendingPower === undefined
        ? [i18n.t('vorplaSP.none.withheld.text')]
        : [i18n.t(`${FAQ}.${topic}.answer`, { spendingPower: i18n.formatCents(spendingPower ?? 0) })];

  return (
    <View style={styles.sections}>
      {!hideHeading && <Section title={i18n.t('faq.frequentAskQuestion')} />}
      <View style={styles.box}>
        {questions.map(([id, topic], index) => (
          <View key={id}>
            {index > 0 && <Rule />}
            <Collapse
              disableToggle
              isCollapsed={openId !== id}
              containerStyle={styles.question}
              collapseHeaderProps={{ headerTitle: i18n.t(`${FAQ}.${topic}.question`), multiline: true }}
              content={<LegalText dynamicType="Body" parts={answerTo(topic)} style={styles.answer} />}
              onPress={() => {
                // Pressing the open question clears the id and shuts it. With "q-whats-suc" open,
                // a press on "q-how-use-suc" shuts the first and opens the second in one update.
                setOpenId(openId === id ? undefined : id);
                // Logged on every press, so shutting a question counts as well as opening it.
                GAEventCatalog.OnDemand.FaqQuestionPressed(...place, 'faq_question_accordion', id);
              }}
            />
          </View>
        ))}
      </View>
      {!hideHeading && <Section title={i18n.t('vorplaSP.faq.tutorial.title')} />}
      <View style={styles.box}>
        <Row
          icon="play-circle-outline"
          title={i18n.t('vorplaSP.faq.tutorial.showMeHow')}
          onPress={() => {
            GAEventCatalog.InStore.VirtualCard.ShowMeHowClicked();
            // The tutorial lies over the questions and leaves openId alone, so the same answer is
            // still open when it closes.
            setIsTutorialOpen(true);
          }}
        />
      </View>
      <FirstVCShowModal isVisible={isTutorialOpen} onClose={() => setIsTutorialOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: Spacing.SIXTEEN },
  box: { borderWidth: 1, borderRadius: 10, borderColor: theme.colors.divider, paddingHorizontal: GUTTER },
  question: { minHeight: Spacing.FORTYEIGHT, justifyContent: 'center', paddingVertical: Spacing.EIGTH },
  answer: { paddingBottom: Spacing.SIXTEEN },
});
