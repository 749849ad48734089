/*
 * Runs the SSN form: fills in what the profile knows, sends the number and sorts the answer. A
 * submit goes through validation to `send`, which ends in `succeed` or `fail`. Only a success or a
 * 400 reaches the page's callbacks; other failures stay in the form as a status text. An answer is
 * dropped if the shopper who sent it is no longer the current one.
 */
import { useEffect, useEffectEvent } from 'react';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { noteShopper } from '@/core/store/queryClient';
import { refusalOf, reportUnexpected } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { causeOf } from '@/core/http/failureCause';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { withPlainApostrophes } from '@/features/shopper/auth/model/formRules';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { postSSNDetails, verifyVorplaUpSSN } from '../model/vorplaUpApi';
import { ssnVerified } from '../model/vorplaUpSlice';
import { bareSsn, type SsnValues, validateSsnForm } from './ssnHelpers';

type Options = { isVorplaUp?: boolean; onSuccess: () => void; onRefused: (code: unknown) => void };

/**
 * Gives empty strings in place of missing values, so the inputs have a string from the first
 * render.
 */
const personOf = (profile: ReturnType<typeof selectProfile>) => ({
  first_name: profile?.first_name ?? '',
  last_name: profile?.last_name ?? '',
  dob: profile?.dob ?? '',
});

/** The number lives in this form alone. So it isn't sent by `useChange`, whose cache outlasts the screen. */
export function useVerifySSNForm({ isVorplaUp, onSuccess, onRefused }: Options) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfile);
  const { isBusy, run } = useOneAtATime();
  const form = useForm<SsnValues>({
    initialValues: { ...personOf(profile), ssn: '', confirm_ssn: '' },
    validate: validateSsnForm,
    // `void` because the form doesn't wait for the sending; the page learns of it through
    // `isBusy`.
    onSubmit: (values) => void run(() => send(values)),
  });

  // Opened by its address, the screen is there before the profile.
  const prefill = useEffectEvent(() => {
    // As an effect event this reads the latest profile and form values without making the effect
    // run on each keystroke.
    const known = personOf(profile);
    const { first_name, last_name, dob } = form.values;
    // Text already in a field wins: a typed 'Ann' stays even if the profile says 'Anna'.
    form.change({
      first_name: first_name || known.first_name,
      last_name: last_name || known.last_name,
      dob: dob || known.dob,
    });
  });
  // Reduced to a boolean, so the profile that is loaded again after a success doesn't set off
  // another prefill.
  const hasProfile = !!profile;
  useEffect(() => {
    if (hasProfile) prefill();
  }, [hasProfile]);

  async function send({ first_name, last_name, dob, ssn: typed }: SsnValues) {
    const ssn = bareSsn(typed);
    // Has to be taken before the request goes out, since it is compared with whoever is there when
    // the answer comes.
    const isStillHere = noteShopper();
    // Credit building sends name and birth date along with the number. For the account alone, just
    // the bare digits go out.
    const sent = isVorplaUp
      ? verifyVorplaUpSSN({
          first_name: withPlainApostrophes(first_name),
          last_name: withPlainApostrophes(last_name),
          dob,
          ssn,
        })
      : postSSNDetails({ ssn });
    // Both handlers go into one `then`, so an error thrown in `succeed` doesn't reach `fail` and
    // an accepted number isn't shown as refused.
    await sent.then(
      () => isStillHere() && succeed(),
      (error) => isStillHere() && fail(error),
    );
  }

  function succeed() {
    GAEventCatalog.SSNVerification.Success();
    // The digits are wiped as soon as they have served; name and birth date stay in the form.
    form.change({ ssn: '', confirm_ssn: '' });
    // Here, since the page may have been left meanwhile.
    if (isVorplaUp) dispatch(ssnVerified());
    onSuccess();
  }

  function fail(error: unknown) {
    reportUnexpected(error);
    const { status, body } = refusalOf(error);
    // Only a 400 is a verdict on what was typed. A lost connection or a 503 lands here, keeps the
    // input and opens no result sheet.
    if (status !== http.StatusBadRequest) {
      // An error can carry a status such as 200. It is then counted without a reason, while 503
      // and no status at all each get one.
      const isOddSuccess = !!status && status < 300;
      const reason = { error: status ? 'default_errror' : 'unknown_error' };
      GAEventCatalog.SSNVerification.Failure(isOddSuccess ? undefined : reason);
      form.setStatus(`${i18n.t('verifySSN.notChecked')} ${adviceFor(causeOf(error))}`);
      return;
    }
    GAEventCatalog.SSNVerification.Failure({ error: 'badRequest' });
    // Marks the fields the server complained about, with the same texts that the local validation
    // uses.
    form.setErrors({
      first_name: body.first_name ? i18n.t('firstNameFormError') : undefined,
      last_name: body.last_name ? i18n.t('lastNameFormError') : undefined,
      dob: body.dob ? i18n.t('dobFormError') : undefined,
      ssn: body.ssn ? i18n.t('ssnCodeFormError') : undefined,
    });
    // The page picks its text by the first entry alone. Without a list the code is undefined,
    // which gives the default message.
    onRefused(Array.isArray(body.ssn) ? body.ssn[0] : undefined);
  }

  return { form, isSubmitting: isBusy };
}
