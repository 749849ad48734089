import { useRef, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { Page } from '@/components/page/Page';
import { reportFraudRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import { getUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { useRouteParams } from '@/navigation/routes/hooks';
import { useCardTokens } from '../model/useCardTokens';
import { reportOf, stepsOf } from './reportHelpers';
import { LastView, QuestionView, StepOneView, StepTwoView } from './reportSteps';
import { useReportAnswers } from './useReportAnswers';

/** Choose the problem, describe it, answer its questions, send. The outcome comes as an alert, after the screen has gone. */
export function VirtualCardReportAProblemScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { vcToken } = useRouteParams<'ReportFraudStepOne'>();
  const own = useCardTokens();
  const [answers, keep] = useReportAnswers();
  const [position, setPosition] = useState(0);
  const isSent = useRef(false);
  if (!answers) return <Page isLoading />;

  const steps = stepsOf(answers.problem);
  const step = steps[position];
  // The choice of the problem has no dot: it decides how many there are.
  const progress = {
    current: position - 1,
    total: steps.length - 1,
    onBack: () => setPosition(position - 1),
  };

  if (step === 'submit') {
    const submit = () => {
      if (isSent.current) return;
      isSent.current = true;
      // Opened before the card was known, it has learnt of it since.
      dispatch(reportFraudRequest(reportOf(answers, own.programToken, vcToken || own.vcToken)));
      dispatch(getUnderwriting());
      navigation.goBack();
    };
    return <LastView {...progress} onSubmit={submit} />;
  }

  const shared = {
    saved: answers[step],
    onNext: (answer: string) => {
      keep(step, answer);
      setPosition(position + 1);
    },
  };
  if (step === 'problem') return <StepOneView {...shared} onChoose={(code) => keep(step, code)} />;
  if (step === 'description') return <StepTwoView {...shared} {...progress} problem={answers.problem} />;
  return <QuestionView key={step} {...shared} {...progress} question={step} />;
}
