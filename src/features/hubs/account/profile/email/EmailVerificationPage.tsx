import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { StackActions } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { LoadingView } from '@/components/containers/LoadingView';
import { verifyEmail } from '@/features/shopper/profile/model/profileActions';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';

/** What the link in the e-mail opens. It leads on to the profile as soon as the back end has answered. */
export function EmailVerificationPage() {
  const dispatch = useAppDispatch();
  const { token } = useRouteParams<'VerifyEmail'>();
  useEffect(() => {
    dispatch(verifyEmail(token));
  }, [dispatch, token]);
  // Once the profile is open, this page leaves the stack. Else a step back would end on its loading dots, and the same
  // link, opened again, would only return to it and send nothing.
  const navigation = useStackNavigation<'VerifyEmail'>();
  useEffect(
    () =>
      navigation.addListener('blur', () =>
        navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key }),
      ),
    [navigation],
  );
  return <LoadingView containerStyle={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
