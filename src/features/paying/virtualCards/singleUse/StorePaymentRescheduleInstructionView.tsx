/*
 * Offers extra information about a card as rows of questions, and answers the pressed one in a
 * sheet shared by all of them. A press sets which question is asked and then opens the sheet,
 * unless the caller has its own answer to the first question and consent mode is on. The steps for
 * paying in a store are exported by themselves, so that a card's page can show them without the
 * questions.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { PlatformIsIOS } from '@/core/utils/general';
import { StepView } from '@/components/layout/StepView';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { Sheet } from '@/components/page/Sheet';
import { CenteredText } from '@/components/text/CenteredText';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { Column } from '@/components/layout/Column';
import { useDisclosureConsentMode } from '@/features/paying/cardTab/model/useDisclosureConsentMode';
import { Rule } from '../card/Rule';

/**
 * The key order here is the order of the rows. Each value serves twice: as the key of the question
 * and, with "Description" added, as the key of its answer. The first question is the exception, as
 * UsageSteps answers it.
 */
const titles = {
  how_to_use: 'virtualCardHowToUse.howvirtualcard',
  payment_method_connected: 'virtualCardHowToUse.whatPaymentMethod',
  how_much_to_spend: 'virtualCardHowToUse.howMuchSpend',
} as const;
type InstructionStep = keyof typeof titles;

type Props = {
  /** In cents, where it may be told. */
  limit?: number;
  /** Takes the place of the first answer for a card that spends approved amounts. */
  onHowToUsePress?: () => void;
};

/** Three questions about the card, each answered in a sheet. */
export function StorePaymentRescheduleInstructionView({ limit, onHowToUsePress }: Props) {
  const isConsentMode = useDisclosureConsentMode();
  // Closing leaves the step as it was, so the title and answer do not change while the sheet goes
  // away.
  const [step, setStep] = useState<InstructionStep>('how_to_use');
  const [isOpen, setIsOpen] = useState(false);
  const open = (asked: InstructionStep) => {
    // The caller's answer needs both consent mode and a handler. With either missing, the sheet
    // opens as for the other questions. The early return keeps the sheet shut when the caller
    // takes over.
    if (asked === 'how_to_use' && isConsentMode && onHowToUsePress) return onHowToUsePress();
    setStep(asked);
    setIsOpen(true);
  };
  // An undefined limit and a limit of 0 differ: undefined brings the withheld text to the spending
  // question, while 0 is formatted and shown as an amount. The fallback to 0 further down only
  // matters for the payment method question, which passes a limit to its text too.
  return (
    <View fsClass="fs-unmask">
      <Section title={i18n.t('StorePaymentRescheduleInstructionView.AdditionalInfo')}>
        {(Object.keys(titles) as InstructionStep[]).map((id) => (
          <View key={id}>
            <Rule />
            <Row title={i18n.t(titles[id])} onPress={() => open(id)} />
          </View>
        ))}
      </Section>
      <Sheet
        isVisible={isOpen}
        title={i18n.t(titles[step])}
        isTitleHidden
        onClose={() => setIsOpen(false)}
        fsClass="fs-unmask"
      >
        <CenteredText type="Headline" accessibilityRole="header">
          {i18n.t(titles[step])}
        </CenteredText>
        {step === 'how_to_use' ? (
          <UsageSteps />
        ) : (
          <VorplaTextV2 dynamicType="Body" color="info">
            {step === 'how_much_to_spend' && limit === undefined
              ? i18n.t('vorplaSP.none.withheld.text')
              : i18n.t(`${titles[step]}Description`, { limit: i18n.formatCents(limit ?? 0) })}
          </VorplaTextV2>
        )}
      </Sheet>
    </View>
  );
}

function UsageSteps() {
  return (
    <>
      <Section title={i18n.t('virtualCardHowToUse.header.onlineOrInapp')}>
        <Column>
          {([1, 2, 3] as const).map((step) => (
            <StepView
              key={step}
              step={step}
              title={i18n.t(`virtualCardHowToUse.onlineDetails.step${step}.title`)}
              description={i18n.t(`virtualCardHowToUse.onlineDetails.step${step}.details`)}
            />
          ))}
        </Column>
      </Section>
      <Section title={i18n.t('virtualCardHowToUse.header.inStore')}>
        <InStoreStep />
      </Section>
    </>
  );
}

/**
 * The wallet's platform name goes into both the title and the details, so the same two texts serve
 * iOS and Android.
 */
export function InStoreStep() {
  const wallet = { platform: PlatformIsIOS ? 'Apple' : 'Google' };
  return (
    <StepView
      step={1}
      title={i18n.t('virtualCardHowToUse.inStoreDetails.title', wallet)}
      description={i18n.t('virtualCardHowToUse.inStoreDetails.details', wallet)}
    />
  );
}
