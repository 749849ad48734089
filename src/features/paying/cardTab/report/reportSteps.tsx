/*
 * Draws the pages of a card problem report: choosing the problem, describing it, answering a
 * yes-or-no question, and a closing page that submits. The pages take their data as props and
 * report back through callbacks, so the order of steps and the keeping of answers are up to the
 * caller. The first page shows the caller's value directly. The description and question pages
 * hold a draft of their own and hand it on only when it passes their check.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EntranceShield } from '@/platform/dialogs/EntranceShield';
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { Card } from '@/components/containers/Card';
import { OnboardingSecure } from '@/components/illustrations/OnboardingSecure';
import { RadioBox } from '@/components/inputs/RadioBox';
import { TextInput } from '@/components/inputs/TextInput';
import { Pagination } from '@/components/layout/Pagination';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { Column } from '@/components/layout/Column';
import { LONGEST_DESCRIPTION, PROBLEMS } from './reportHelpers';

/**
 * In the steps that keep a draft, `saved` only seeds it; a later change of the prop doesn't reach
 * a page that is already mounted.
 */
type StepProps = {
  /** The answer from before the step opened. */
  saved: string;
  onNext: (answer: string) => void;
};
/**
 * `onBack` carries no answer, so a draft that wasn't handed on through `onNext` is gone once its
 * page unmounts.
 */
type Progress = { onBack: () => void; current: number; total: number };

function Heading({ title, subtitle }: { title: TextKey; subtitle?: TextKey }) {
  return (
    <Column gap={Spacing.EIGTH}>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
        {i18n.t(title)}
      </VorplaTextV2>
      {subtitle && (
        <VorplaTextV2 dynamicType="Body" color="info">
          {i18n.t(subtitle)}
        </VorplaTextV2>
      )}
    </Column>
  );
}

type FootProps = Progress & { onNext: () => void; nextTitle?: TextKey };

/**
 * Checks nothing itself: the button stays enabled, and the page's `onNext` decides whether to move
 * on or show an error.
 */
function BottomView({ onBack, current, total, onNext, nextTitle = 'next' }: FootProps) {
  return (
    <>
      <Pagination numberOfDots={total} currentIndex={current} />
      <View style={styles.buttons}>
        <PageButton kind="secondary" title={i18n.t('back')} onPress={onBack} containerStyle={styles.half} />
        <PageButton title={i18n.t(nextTitle)} onPress={onNext} containerStyle={styles.half} />
      </View>
    </>
  );
}

function Choice(choice: { title: string; subtitle?: string; isSelected: boolean; onPress: () => void }) {
  return (
    <Card shadow="none" color={choice.isSelected ? 'secondary' : undefined}>
      <RadioBox {...choice} />
    </Card>
  );
}

/**
 * Keeps no state. A press goes out through `onChoose` and the choice shows once the caller passes
 * it back as `saved`, which also enables the button. Subtitles come from the code itself, so
 * 'reportCompCard' looks up 'reportCompCardTxt'; 'reportOther' has none.
 */
export function StepOneView({ saved, onNext, onChoose }: StepProps & { onChoose: (code: string) => void }) {
  return (
    <Page foot={<PageButton title={i18n.t('continue')} disabled={!saved} onPress={() => onNext(saved)} />}>
      <Heading title="selectAProblem" />
      {PROBLEMS.map((code) => (
        <Choice
          key={code}
          title={i18n.t(code)}
          subtitle={code === 'reportOther' ? undefined : i18n.t(`${code}Txt`)}
          isSelected={saved === code}
          onPress={() => onChoose(code)}
        />
      ))}
    </Page>
  );
}

export function StepTwoView({
  problem,
  saved,
  onNext,
  ...progress
}: StepProps & Progress & { problem: string }) {
  const [text, setText] = useState(saved);
  const [isMissing, setIsMissing] = useState(false);
  // The input stops at 999 characters, and reaching that count already blocks the step, so the
  // longest description that goes on has 998.
  const isTooLong = text.length >= LONGEST_DESCRIPTION;
  const isFraud = problem === 'reportFraudTrx';
  // An empty text raises the error on the first press. A text at the limit needs nothing here,
  // because its error is already on the page.
  const goOn = () => {
    if (!text) setIsMissing(true);
    else if (!isTooLong) onNext(text);
  };
  // The two can't both hold for long: typing clears `isMissing`, and the limit is tested first.
  // With neither, this is false and the input gets no message.
  const error = isTooLong ? 'reportFraudCharacterLimitReachedError' : isMissing && 'enterReason';
  return (
    <Page fsClass="fs-mask" foot={<BottomView {...progress} onNext={goOn} />}>
      <Heading
        title={isFraud ? 'step2fraudtitle' : 'step2Title'}
        subtitle={isFraud ? 'step2fraudsubtitle' : 'step2Subtitle'}
      />
      <TextInput
        label={i18n.t('typeHere')}
        value={text}
        multiline
        minHeight={220}
        maxLength={LONGEST_DESCRIPTION}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        errorMessage={error ? i18n.t(error) : undefined}
        onChangeText={(typed) => {
          setText(typed);
          setIsMissing(false);
        }}
      />
    </Page>
  );
}

export function QuestionView({
  question,
  saved,
  onNext,
  ...progress
}: StepProps & Progress & { question: TextKey }) {
  // Read from `saved` at mount only. Going from one question to the next needs a fresh instance,
  // for example through a `key`, or the earlier answer would stay selected.
  const [answer, setAnswer] = useState(saved);
  // Never reset, since the error also requires an empty `answer` and so disappears as soon as an
  // option is picked.
  const [wasTried, setWasTried] = useState(false);
  return (
    <Page foot={<BottomView {...progress} onNext={() => (answer ? onNext(answer) : setWasTried(true))} />}>
      <Heading title={question} />
      {(['yes', 'no'] as const).map((option) => (
        <Choice
          key={option}
          title={i18n.t(option)}
          isSelected={answer === option}
          onPress={() => setAnswer(option)}
        />
      ))}
      {wasTried && !answer && (
        <VorplaTextV2 dynamicType="Footnote" color="error" accessibilityRole="alert">
          {i18n.t('reportFraudSelectAnOptionError')}
        </VorplaTextV2>
      )}
    </Page>
  );
}

export function LastView({ onSubmit, ...progress }: Progress & { onSubmit: () => void }) {
  return (
    <Page
      foot={
        <>
          <BottomView {...progress} nextTitle="reportSubmit" onNext={onSubmit} />
          {/* The button that sends the report comes up where "Next" was. */}
          <EntranceShield />
        </>
      }
    >
      <View style={styles.picture}>
        <OnboardingSecure width={180} />
      </View>
      <Heading title="stepLastTitle" subtitle="stepLastSubtitle" />
    </Page>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: Spacing.EIGTH },
  half: { flex: 1 },
  picture: { alignItems: 'center' },
});
