/*
 * Shows the page on which a shopper has the SSN verified, and decides where they go afterwards.
 * The form hook validates and sends, then reports back through `onSuccess` or `onRefused`, and
 * either one opens the result sheet. Closing that sheet only hides it; the next step is taken in
 * `afterResult`, once it has gone. Failures that say nothing about the shopper's data don't open
 * the sheet but appear as the form's status above the button.
 */
import { useEffect, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { dismissKeyboard } from '@/platform/keyboard';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { FailureCross } from '@/components/illustrations/FailureCross';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { FormStatus } from '@/components/messages/FormStatus';
import { closeAction } from '@/components/modals/headerActions';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { LearnMoreVerifySSNModal, useVerifySSNModalContent } from './LearnMoreVerifySSNModal';
import { refusalTextOf } from './ssnHelpers';
import { useVerifySSNForm } from './useVerifySSNForm';
import { VerifySSNForm } from './VerifySSNForm';

export function VerifySSN() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const stack = useStackNavigation<'VerifySSN'>();
  const {
    isVorplaUp,
    isRequired,
    onSuccess,
    onClose,
    gestureEnabled,
    showAppTourAfterThis = false,
  } = useRouteParams<'VerifySSN'>();
  const modalContent = useVerifySSNModalContent(isVorplaUp);
  // One value serves both sheets, so they can't be open together.
  const [sheet, setSheet] = useState<'learnMore' | 'result'>();
  // Undefined stands for success while the result sheet is up; otherwise it is the translation key
  // of the refusal.
  const [refusal, setRefusal] = useState<ReturnType<typeof refusalTextOf>>();
  const hideSheet = () => setSheet(undefined);
  // Called without a text after a success, which also wipes the refusal of an earlier attempt.
  const showResult = (text?: typeof refusal) => {
    dismissKeyboard();
    setRefusal(text);
    setSheet('result');
  };
  const { form, isSubmitting } = useVerifySSNForm({
    isVorplaUp,
    onRefused: (code) => showResult(refusalTextOf(code)),
    onSuccess() {
      showResult();
      // Asked for at once, without waiting for the shopper to close the result.
      dispatch(getProfile());
      // A required check holds this back until the sheet and the page are closed; see
      // `afterResult`.
      if (!isRequired) onSuccess?.();
    },
  });

  useEffect(() => {
    // Undefined leaves the navigator's own setting alone, while an explicit false is passed on.
    if (gestureEnabled !== undefined) stack.setOptions({ gestureEnabled });
  }, [gestureEnabled, stack]);

  const toShop = (scrollUp: boolean) =>
    navigation.navigate('Protected', {
      screen: 'Shop',
      params: { screen: 'StoreDirectory', params: { scrollUp, showAppTourAfterSsn: showAppTourAfterThis } },
    });
  // The app tour starts in the shop, so it wins even when there is a page to go back to. Without a
  // page behind this one, the shop is the way out as well.
  const close = () => (showAppTourAfterThis || !navigation.canGoBack() ? toShop(false) : navigation.goBack());
  /** Whoever needed the check for something else goes on with that, or corrects a slip right here. */
  const afterResult = () => {
    // Without `isRequired` the shopper goes to the shop after either result, and `onSuccess` has
    // already run.
    if (!isRequired) return toShop(true);
    // The general refusal, such as for 'invalid_ssn', can be mended by typing again, so the page
    // stays open with its form.
    if (refusal === 'modalContent.defaultErrorMessage') return;
    // Reached after a success or a used-up limit. With 'try_again_tomorrow' the page closes and
    // `onSuccess` isn't called. The page closes first, so that whatever `onSuccess` opens isn't
    // closed along with it.
    close();
    if (!refusal) onSuccess?.();
  };
  const resultTitle = i18n.t(
    refusal ? 'modalContent.errorBottomSheetTitle' : 'modalContent.successBottomSheetTitle',
  );

  // With `gestureEnabled` the header has a back arrow that runs `close`, and a given `onClose`
  // isn't used. Otherwise the close button runs `onClose`, or `close` if there is none. In the
  // result sheet, the button and the sheet's own closing both go through `hideSheet`, so
  // `afterResult` follows either way.
  return (
    <>
      <Page
        fsClass="fs-mask"
        header={
          gestureEnabled
            ? { actionLeft: { type: 'icon', icon: 'arrow-back', iconSize: 26, onPress: close } }
            : { actionRight: closeAction(onClose ?? close) }
        }
        foot={
          <>
            <FormStatus text={form.status} />
            <PageButton title={i18n.t('verify')} isLoading={isSubmitting} onPress={() => form.submit()} />
          </>
        }
      >
        <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
          {i18n.t('verifySSN.title')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info">
          {i18n.t(isRequired ? 'verifySSN.required' : 'verifySSN.text')}
        </VorplaTextV2>
        <VerifySSNForm form={form} />
        {modalContent.learnMore?.bottomSheet ? (
          <Row
            icon="lock-outline"
            title={i18n.t('signupViewAuthV5.ssnCalloutHeading')}
            onPress={() => setSheet('learnMore')}
          />
        ) : null}
      </Page>
      <LearnMoreVerifySSNModal
        isVisible={sheet === 'learnMore'}
        onClose={hideSheet}
        modalContent={modalContent}
      />
      <Sheet
        isVisible={sheet === 'result'}
        title={resultTitle}
        isTitleHidden
        fsClass="fs-mask"
        onClose={hideSheet}
        onModalHide={afterResult}
        foot={<PageButton title={i18n.t('close')} onPress={hideSheet} testID="close-ssn-result" />}
      >
        <EmptyState
          picture={refusal ? <FailureCross width={140} /> : <SuccessIcon />}
          title={resultTitle}
          text={refusal && i18n.t(refusal)}
        />
      </Sheet>
    </>
  );
}
