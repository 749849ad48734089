import type { FraudReport } from '@/features/paying/virtualCards/model/types';

export const PROBLEMS = ['reportFraudTrx', 'reportCompCard', 'reportOther'] as const;
export const QUESTIONS = ['ques1', 'ques2', 'ques3'] as const;
export const LONGEST_DESCRIPTION = 999;

/** Each is empty until its step has been answered. The questions hold "yes" or "no". */
export type ReportAnswers = Record<'problem' | 'description' | (typeof QUESTIONS)[number], string>;
type ReportStep = keyof ReportAnswers | 'submit';

const asksQuestions = (problem: string) => problem !== 'reportOther';

export const stepsOf = (problem: string): ReportStep[] => [
  'problem',
  'description',
  ...(asksQuestions(problem) ? QUESTIONS : []),
  'submit',
];

/** Answers to questions of a problem that was chosen earlier aren't sent. */
export function reportOf(
  answers: ReportAnswers,
  program_token: string,
  virtual_card_token: string,
): FraudReport {
  const isYes = (answer: string) => asksQuestions(answers.problem) && answer === 'yes';
  return {
    select_a_problem: answers.problem,
    tell_us_more: answers.description,
    other_users_access: isYes(answers.ques1),
    written_down_vc_details: isYes(answers.ques2),
    in_store_purchases: isYes(answers.ques3),
    program_token,
    virtual_card_token,
  };
}
