/*
 * Leads the shopper through a feedback sheet with three views: an introduction, a form and a
 * thank-you. The form hands its text to the store and the sheet then follows the status of that
 * request: success moves on to the thanks, while an error stays on the form with an alert. Closing
 * only hides the sheet and clears the request's state; once the sheet has gone, the outer
 * component changes its key, so the next opening mounts with empty state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ShakenPhone } from '@/components/illustrations/ShakenPhone';
import { Alert } from '@/components/messages/Alert';
import { Callout, CalloutStyles } from '@/components/messages/Callout';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { FontFamily } from '@/components/styles/typography';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectFeedbackStatus } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import {
  closeAllModalsDone,
  resetFeedbackState,
  submitFeedbackRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import {
  getActiveRouteName,
  getCurrentState,
  NavigationService,
  isTabHidden,
} from '@/navigation/routes/service';

/**
 * The text field itself stops at this length, so submitting needs no check of its own.
 */
const MAX_LENGTH = 999;

/**
 * The owner keeps the visibility; the sheet never opens itself and only ever passes false.
 */
export type ShakeToFeedbackModalProps = {
  visibility: boolean;
  setShowFeedbackModal: (isShown: boolean) => void;
};

export function ShakeToFeedbackModal(props: ShakeToFeedbackModalProps) {
  // Each opening starts afresh.
  const [closings, setClosings] = useState(0);
  // The key changes when the sheet reports that it is hidden, not when it is told to close.
  // Changing it sooner would swap the view back to the introduction while the sheet is still on
  // its way out.
  return <FeedbackSheet key={closings} {...props} onGone={() => setClosings(closings + 1)} />;
}

function FeedbackSheet({
  visibility,
  setShowFeedbackModal,
  onGone,
}: ShakeToFeedbackModalProps & { onGone: () => void }) {
  const dispatch = useAppDispatch();
  const advice = useFailureAdvice();
  const [view, setView] = useState<'intro' | 'form' | 'thanks'>('intro');
  const [feedback, setFeedback] = useState('');
  const [isFocused, setFocused] = useState(false);
  const [wasSent, setSent] = useState(false);
  // The answer to what an earlier opening sent says nothing about this one.
  const status = useAppSelector((state) => (wasSent ? selectFeedbackStatus(state) : 'initial'));
  // Setting state while rendering makes React render again at once, so the form isn't left
  // standing with a finished request. The check of the view keeps this from looping. It asks for
  // "not thanks" rather than "form", so an answer that comes after the shopper went back to the
  // introduction still leads to the thanks.
  if (status === 'done' && view !== 'thanks') setView('thanks');
  // The effect depends on the view alone, so the event goes out when the thanks come up and not
  // again on later renders.
  useEffect(() => {
    if (view === 'thanks') GAEventCatalog.shakeToFeedback.FeedbackSubmitted();
  }, [view]);

  // Used by the sheet's own closing, by the last button and by the link to the card. Resetting the
  // store here doesn't disturb the thanks while the sheet hides, because the view is local state.
  const close = () => {
    GAEventCatalog.shakeToFeedback.ModalClosed();
    dispatch(closeAllModalsDone());
    setShowFeedbackModal(false);
    dispatch(resetFeedbackState());
  };
  const submit = () => {
    // An empty field sends nothing and leaves the form as it is.
    if (!feedback) return;
    // The route is read at the moment of sending and tells where the shopper was when writing. If
    // no name is found, the text 'null' goes along, so the field is always filled.
    dispatch(
      submitFeedbackRequest([{ feedback, submitted_from: getActiveRouteName(getCurrentState()) || 'null' }]),
    );
    setSent(true);
  };
  // The sheet has to close first, or it would still lie over the page that opens. Each level of
  // params names a screen inside the navigator above it: Protected, VorplaCard, TabStack,
  // VirtualCard and at last CardRoot, which alone receives the innermost params.
  const reportCard = () => {
    close();
    const params = { cpm_tag: '', fromShakeToFeedback: true };
    NavigationService.navigate({
      routeName: 'Protected',
      params: {
        screen: 'VorplaCard',
        params: {
          screen: 'TabStack',
          params: { screen: 'VirtualCard', params: { screen: 'CardRoot', params } },
        },
      },
    });
  };

  // The foot has one button, and the view picks its title and action: from the introduction to the
  // form, from the form to sending, from the thanks to closing. A new view needs an entry here.
  const buttons = {
    intro: { title: i18n.t('shakeToFeedbackModal.mainModal.button'), onPress: () => setView('form') },
    form: { title: i18n.t('shakeToFeedbackModal.feedbackFormModal.button'), onPress: submit },
    thanks: { title: i18n.t('shakeToFeedbackModal.feedbackSubmittedModal.button'), onPress: close },
  };
  // Only the form has a way back. The button shows loading only there too, so the introduction's
  // button stays usable while a request is still running.
  return (
    <Sheet
      isVisible={visibility}
      title={i18n.t('shakeToFeedbackModal.title')}
      isTitleHidden
      onBack={view === 'form' ? () => setView('intro') : undefined}
      onClose={close}
      onModalHide={onGone}
      foot={<PageButton {...buttons[view]} isLoading={view === 'form' && status === 'inProgress'} />}
    >
      {view === 'intro' && <Introduction onLearnMore={reportCard} />}
      {view === 'form' && (
        <>
          <Heading
            title={i18n.t('shakeToFeedbackModal.feedbackFormModal.heading')}
            text={i18n.t('shakeToFeedbackModal.feedbackFormModal.subheading')}
          />
          <TextInput
            multiline
            fsClass="fs-mask"
            maxLength={MAX_LENGTH}
            accessibilityLabel={i18n.t('shakeToFeedbackModal.feedbackFormModal.heading')}
            placeholder={i18n.t('shakeToFeedbackModal.feedbackFormModal.textInputPlaceholder')}
            placeholderTextColor={theme.colors.lightTitle}
            value={feedback}
            onChangeText={setFeedback}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            style={[styles.input, isFocused && styles.focused]}
          />
          {status === 'error' && (
            <Alert
              color="error"
              title={`${i18n.t('shakeToFeedbackModal.feedbackSubmittedModal.error')} ${advice}`}
            />
          )}
        </>
      )}
      {view === 'thanks' && (
        <View role="alert" style={styles.heading}>
          <ShakenPhone width={180} />
          <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.centred}>
            {i18n.t('shakeToFeedbackModal.feedbackSubmittedModal.Heading')}
          </VorplaTextV2>
        </View>
      )}
    </Sheet>
  );
}

function Introduction({ onLearnMore }: { onLearnMore: () => void }) {
  const hasOnDemand = useOnDemandFeature();
  // Without the card's tab the note would lead nowhere.
  const hasCard = !isTabHidden('VorplaCard');
  // The space after the note is part of the string, because JSX drops the line break between the
  // text and the link.
  const note = (
    <>
      {`${i18n.t('shakeToFeedbackModal.mainModal.note')} `}
      <VorplaTextV2
        role="link"
        dynamicType="Footnote"
        color="secondary"
        onPress={onLearnMore}
        style={styles.link}
      >
        {i18n.t('shakeToFeedbackModal.mainModal.learnMore')}
      </VorplaTextV2>
    </>
  );
  return (
    <>
      <Heading
        title={i18n.t('shakeToFeedbackModal.mainModal.heading')}
        text={i18n.t('shakeToFeedbackModal.mainModal.subheading')}
      />
      {!hasOnDemand && hasCard && (
        <Callout calloutStyle={CalloutStyles.REQUIRED} textDynamicType="Footnote" text={note} />
      )}
    </>
  );
}

function Heading({ title, text }: { title: string; text: string }) {
  return (
    <View style={styles.heading}>
      <VorplaTextV2 dynamicType="Title3" role="heading" style={styles.centred}>
        {title}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info" style={styles.centred}>
        {text}
      </VorplaTextV2>
    </View>
  );
}

/**
 * In the field, textAlignVertical starts the text at the top on Android. The outline has no width,
 * so focus shows through the border colour alone.
 */
const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: Spacing.EIGTH },
  centred: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  input: {
    height: 200,
    padding: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.colors.border,
    color: theme.colors.texts.main,
    fontFamily: FontFamily.SatoshiVariable,
    fontSize: 16,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderColor: theme.colors.action },
});
