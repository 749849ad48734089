import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';

import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { closeBrowserTab } from '@/platform/browserTab';
import { useRouteParams } from '@/navigation/routes/hooks';

import { CreatePINForm } from './CreatePINForm';
import { StepPage } from '../common/StepPage';

/** Where the link for a new PIN leads. */
export function CreatePINView() {
  const navigation = useNavigation();
  const { token = '' } = useRouteParams<'ResetPIN'>();
  // The link may have been followed in the browser tab that lies over the app.
  useEffect(closeBrowserTab, []);
  return (
    <StepPage>
      <VorplaTextV2 role="heading" style={styles.header}>
        {i18n.t('createPINPageHeader')}
      </VorplaTextV2>
      <CreatePINForm token={token} onSuccess={navigation.goBack} />
    </StepPage>
  );
}

const styles = StyleSheet.create({ header: { fontSize: 24, textAlign: 'center', marginVertical: 40 } });
