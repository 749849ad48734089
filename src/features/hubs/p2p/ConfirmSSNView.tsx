/*
 * Runs a nine-digit entry form through three stages held in one state value: entry, a timed wait,
 * and a failure page that leads back to entry. The entry form moves on only when the length is
 * right, a timer ends the wait, and the button of the failure page resets the stage. The digits
 * and the show or hide choice live in the same component as the stage, so they outlast the wait
 * and the failure page, and go when the screen unmounts.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { closeAction } from '@/components/modals/headerActions';
import { IconWithTextButton } from '@/components/buttons/IconWithTextButton';
import { CodeField } from '@/components/codeEntry/CodeField';
import { LoadingView } from '@/components/containers/LoadingView';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { CenterView } from '@/components/layout/CenterView';
import { FormStatus } from '@/components/messages/FormStatus';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useP2PNavigation } from './useP2PNavigation';

/**
 * Both the number of cells and the exact length that proceed accepts. Counting from 0, the margins
 * after cells 2 and 4 part nine digits as 3-2-4, so another length would need other breaks.
 */
const LENGTH = 9;
const VERIFYING_MS = 3000;

/** Asks for the number, and always ends in a failure: nothing checks it yet. It is neither kept nor sent. */
export function ConfirmSSNView() {
  const navigation = useP2PNavigation();
  const [value, setValue] = useState('');
  const [isHidden, setHidden] = useState(false);
  const [isTooShort, setTooShort] = useState(false);
  const [stage, setStage] = useState<'entry' | 'verifying' | 'failed'>('entry');

  // A layout effect runs before the screen is painted, so the close button replaces the usual back
  // button without a flicker.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerBackVisible: false,
      headerLeft: () => <BaseButton {...closeAction(navigation.goBack)} />,
    });
  }, [navigation]);

  // No request runs during the wait: the timer alone ends it. The cleanup cancels it when the
  // screen is closed early, so no state is set after unmounting.
  useEffect(() => {
    if (stage !== 'verifying') return undefined;
    const timer = setTimeout(() => setStage('failed'), VERIFYING_MS);
    return () => clearTimeout(timer);
  }, [stage]);

  // The early returns stand below the hooks, because React needs the same hooks in the same order
  // on each render.
  if (stage === 'verifying') {
    return (
      <LoadingView
        title={i18n.t('confirmSSNView.loadingView.verifyingSSN')}
        containerStyle={styles.loading}
      />
    );
  }
  if (stage === 'failed') return <ErrorSSNView onPress={() => setStage('entry')} />;

  // The length is judged only on a press, so an error stays while the shopper types on. With 8
  // digits the error shows and the stage stays; with 9 it clears and the wait begins.
  function proceed() {
    setTooShort(value.length < LENGTH);
    if (value.length === LENGTH) setStage('verifying');
  }

  const error = isTooShort ? i18n.t('confirmSSNView.validSSNError') : '';
  return (
    <Page
      fsClass="fs-exclude"
      contentStyle={styles.body}
      foot={<PageButton title={i18n.t('confirmSSNView.continue')} onPress={proceed} />}
    >
      <VorplaTextV2 dynamicType="Callout" color="primary" accessibilityRole="header" style={styles.text}>
        {i18n.t('confirmSSNView.confirmSSN')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('confirmSSNView.preventFraud')}
      </VorplaTextV2>
      <CodeField
        codeLength={LENGTH}
        value={value}
        onChangeText={setValue}
        secureTextEntry={isHidden}
        errorMessage={error}
        blurOnFulfill
        autoComplete="off"
        textContentType="none"
        fsClass="fs-exclude"
        rootStyle={styles.field}
        cellStyle={(cell) => (cell === 2 || cell === 4) && styles.groupEnd}
      />
      <FormStatus text={error} />
      <IconWithTextButton
        testID={isHidden ? 'hide-text' : 'show-text'}
        icon={isHidden ? 'visibility' : 'visibility-off'}
        iconPosition="left"
        title={i18n.t(`confirmSSNView.toggleSecureText.${isHidden ? 'show' : 'hide'}`)}
        onPress={() => setHidden(!isHidden)}
        containerStyle={styles.toggle}
      />
    </Page>
  );
}

const ErrorSSNView = ({ onPress }: { onPress: () => void }) => (
  <Page
    contentStyle={styles.body}
    foot={<PageButton title={i18n.t('confirmSSNView.tryAgain')} onPress={onPress} />}
  >
    <CenterView
      upperChildren={<VorplaIcon icon="close" variant="standard" size="large" color="error" />}
      title={i18n.t('confirmSSNView.errorView.unableTitle')}
      subTitle={i18n.t('confirmSSNView.errorView.unableBody')}
    />
  </Page>
);

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center' },
  loading: { flex: 1 },
  text: { textAlign: 'center' },
  field: { width: '90%', maxWidth: 400 },
  groupEnd: { marginRight: Spacing.SIXTEEN },
  toggle: { minHeight: 44 },
});
