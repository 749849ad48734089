/*
 * Lets a shopper confirm name and date of birth before going on to the screen for the number. The
 * outer view sees to it that there is a profile, and only then mounts the form, which takes its
 * starting values from it. Submitting checks the values, sends them one attempt at a time and
 * moves on if they are accepted. The middle name isn't part of that request: it is put in the
 * store, from where useJoin adds it to the join.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { selectAsksForMiddleName } from '@/core/flags/questions';
import { causeOf } from '@/core/http/failureCause';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { noteShopper } from '@/core/store/queryClient';
import { showError } from '@/core/utils/alertHelper';
import { reportUnexpected } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { TextInput } from '@/components/inputs/TextInput';
import { PageButton } from '@/components/page/PageButton';
import { withPlainApostrophes } from '@/features/shopper/auth/model/formRules';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { fieldOf } from '../common/formFields';
import { StepPage } from '../common/StepPage';
import { verifyIdentity } from '../model/vorplaUpApi';
import { updateVorplaUpMiddleNameCA } from '../model/vorplaUpSlice';
import { cleanName, identityProblems, type IdentityValues } from './identityHelpers';

export function ConfirmUpgradeView() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfile);
  const isGuest = useIsAGuestUser();
  // A guest without a profile is not waiting for one, so nothing is asked for and the page shows
  // no loading state.
  const isMissing = !profile && !isGuest;
  useEffect(() => {
    if (isMissing) dispatch(getProfile());
  }, [dispatch, isMissing]);

  return profile ? (
    <ConfirmIdentityForm profile={profile} />
  ) : (
    <StepPage title={i18n.t('confirmIdentity.verifyYourInformation')} isLoading={isMissing} />
  );
}

function ConfirmIdentityForm({ profile }: { profile: NonNullable<ReturnType<typeof selectProfile>> }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whenInFront = useWhenInFront();
  const { isBusy, run } = useOneAtATime();
  const storedMiddleName = useAppSelector((state) => state.vorplaUpSlice.middleNameCA);
  // Both are needed, the flag and a Canadian profile. Where the field is hidden, a stored middle
  // name stays in the form's values and is neither checked nor lost.
  const hasMiddleName = useAppSelector(selectAsksForMiddleName) && profile.country_code === 'CA';

  async function send({ first_name, middle_name, last_name, dob }: IdentityValues) {
    // Taken before the request and asked after it, so that an answer meant for one shopper doesn't
    // change the store, move the screen or raise an alert for the next.
    const isStillHere = noteShopper();
    // The form accepts a curly apostrophe, as in D’Ar-cy, so it is replaced only here, on the way
    // out. Both handlers go to one then: an error thrown by the first is not told to the shopper
    // as a failed verification.
    await verifyIdentity({
      first_name: withPlainApostrophes(first_name),
      last_name: withPlainApostrophes(last_name),
      dob,
    }).then(
      () => {
        if (!isStillHere()) return;
        dispatch(updateVorplaUpMiddleNameCA(withPlainApostrophes(middle_name)));
        GAEventCatalog.VorplaUp.VerifiedIdentity();
        whenInFront(() => navigation.navigate('UploadSSN'));
      },
      (error) => {
        // Reported even if the shopper has changed, since only the alert depends on who is there.
        // A cause with advice of its own gets that advice, and 'other' gets the hint to compare
        // with the ID.
        reportUnexpected(error);
        const cause = causeOf(error);
        const advice = cause === 'other' ? i18n.t('confirmIdentity.compareWithId') : adviceFor(cause);
        if (isStillHere()) showError(`${i18n.t('confirmIdentity.unableToVerify')} ${advice}`);
      },
    );
  }

  const form = useForm<IdentityValues>({
    initialValues: {
      first_name: cleanName(profile.first_name),
      middle_name: cleanName(storedMiddleName),
      last_name: cleanName(profile.last_name),
      dob: profile.dob ?? '',
    },
    // identityProblems gives text keys, which become words here. A field without a problem has no
    // entry, so an empty object lets the form through.
    validate: (values) =>
      Object.fromEntries(
        Object.entries(identityProblems(values, hasMiddleName)).map(([name, key]) => [name, i18n.t(key)]),
      ),
    // The button and the keyboard's submit both end here, and run keeps a second one from sending
    // while the first is under way.
    onSubmit: (values) => void run(() => send(values)),
  });
  const field = (name: keyof IdentityValues, label: TextKey) => fieldOf(form, name, i18n.t(label));

  return (
    <StepPage
      title={i18n.t('confirmIdentity.verifyYourInformation')}
      description={i18n.t('confirmIdentity.governmentIDVerification')}
      foot={<PageButton title={i18n.t('continue')} isLoading={isBusy} onPress={() => form.submit()} />}
    >
      <View>
        <TextInput {...field('first_name', 'confirmIdentity.legalFirstName')} autoComplete="given-name" />
        {hasMiddleName ? (
          <TextInput
            {...field('middle_name', 'confirmIdentity.legalMiddleName')}
            autoComplete="additional-name"
          />
        ) : null}
        <TextInput {...field('last_name', 'confirmIdentity.legalLastName')} autoComplete="family-name" />
        <TextInput
          {...field('dob', 'confirmIdentity.dateOfBirth')}
          maskType="datetime"
          inputMode="numeric"
          returnKeyType="done"
          helperText={i18n.t('signupView.signupForm.innerForm.dateFormat')}
          onSubmitEditing={() => form.submit()}
        />
      </View>
    </StepPage>
  );
}
