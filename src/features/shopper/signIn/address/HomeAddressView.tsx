/*
 * Shows the home address step and reacts to its outcome. The form inside dispatches the request;
 * this view watches the step's status in the store and, on success, calls the route's `onSuccess`
 * and goes back. Leaving clears the status.
 */
import { useEffect, useEffectEvent } from 'react';

import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { resetPostHomeAddressStatus } from '@/features/shopper/auth/model/steps/postHomeAddressSlice';
import { selectHomeAddressStepStatus } from '@/features/shopper/auth/model/steps/stepSelectors';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';

import { HomeAddressForm } from './HomeAddressForm';
import { SignupProgress } from '../common/SignupProgress';
import { StepPage } from '../common/StepPage';
import { StepTitle } from '../common/StepTitle';

/** Where a new shopper lives. */
export function HomeAddressView() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation<'HomeAddress'>();
  const { gestureEnabled, onSuccess } = useRouteParams<'HomeAddress'>();
  const status = useAppSelector(selectHomeAddressStepStatus);

  useEffect(() => {
    // Undefined means the route has no opinion, and the screen's own option stays.
    if (gestureEnabled !== undefined) navigation.setOptions({ gestureEnabled });
  }, [gestureEnabled, navigation]);
  const succeed = useEffectEvent(() => {
    // Without a callback this view doesn't navigate on success. With one, the callback runs before
    // the screen is left.
    if (!onSuccess) return;
    onSuccess();
    navigation.goBack();
  });
  useEffect(() => {
    if (status === 'success') succeed();
  }, [status]);
  useEffect(
    () => () => {
      // Runs on unmount. A 'success' left in the store could otherwise set off `succeed` as soon
      // as the step is opened again.
      dispatch(resetPostHomeAddressStatus());
    },
    [dispatch],
  );

  return (
    <StepPage fsClass="fs-mask">
      <SignupProgress fill={0.86} />
      <StepTitle title={i18n.t('homeAddressViewAuthV5.homeAddressPageHeader')} />
      <HomeAddressForm />
    </StepPage>
  );
}
