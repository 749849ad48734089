/*
 * Keeps the buttons for getting a new card in view and puts the frequent questions one pull or
 * press away. A feature flag decides between a pair of buttons, in store and online, and a single
 * button with the caller's text. The pull and the handle set the same open flag, which shows the
 * sheet and has the opening logged. The sheet clears that flag when it closes or when a link in
 * the questions leads away.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { useInstoreVCFeatureEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { InfoNote } from '@/components/messages/InfoNote';
import { useCardPlacement } from '../model/useCardPlacement';
import { VCOnDemandBottomSheetSingleUseSections } from './VCOnDemandBottomSheetSingleUseSections';

/**
 * Which handlers can run depends on the in-store flag: with it on, only the in-store and online
 * ones; with it off, only onPress. The button's text and its disabled state likewise count only
 * while the flag is off.
 */
type Props = {
  /** No handle, and so no questions. */
  disableContent?: boolean;
  showBanner?: boolean;
  bannerText: string;
  buttonText: string;
  disableButton?: boolean;
  onPress: () => void;
  handleInStorePress: () => void;
  handleOnlinePress: () => void;
};

/**
 * The distance a finger must travel upwards before the pull counts. Upward movement has a negative
 * dy, so -16 is not yet enough and -17 is.
 */
const DRAG_TO_OPEN = 16;

/** Rests at the card screen's foot with the way to a new card. Pulled up, or pressed at its handle, it shows the questions. */
export function VCOnDemandBottomSheet({ disableContent, showBanner = true, ...props }: Props) {
  const isInStoreOn = useInstoreVCFeatureEnabled();
  const place = useCardPlacement();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // As an effect event it reads the current placement without being a dependency of the effect. A
  // placement that changes while the sheet is open therefore does not log a second opening.
  const logOpening = useEffectEvent(() => GAEventCatalog.OnDemand.FaqModalShow(...place, 'faq_modal'));
  // Hangs on the flag, not on the handlers, so a pull and a press are logged alike and closing
  // logs nothing.
  useEffect(() => {
    if (isOpen) logOpening();
  }, [isOpen]);
  // The initialiser runs once, which keeps one responder across renders, so a render in the middle
  // of a pull does not replace it. Its callbacks use only the state setter and a constant, so they
  // cannot go stale.
  const [drag] = useState(() =>
    PanResponder.create({
      // Claims the move in the capture phase, before the buttons inside the header can. A touch
      // that stays within the threshold is left to them as a press.
      onMoveShouldSetPanResponderCapture: (_event, { dy }) => dy < -DRAG_TO_OPEN,
      onPanResponderGrant: () => setIsOpen(true),
    }),
  );

  // With the content disabled, both the pan handlers and the handle are left out. Nothing can then
  // set the open flag, although the sheet is still rendered.
  return (
    <>
      <View style={styles.header} {...(!disableContent && drag.panHandlers)}>
        {!disableContent && (
          <Pressable accessibilityRole="button" style={styles.handle} onPress={() => setIsOpen(true)}>
            <View style={styles.bar} />
            <VorplaTextV2 dynamicType="Footnote" color="info">
              {i18n.t('faq.frequentAskQuestion')}
            </VorplaTextV2>
          </Pressable>
        )}
        {showBanner && <InfoNote text={props.bannerText} />}
        {isInStoreOn ? (
          <View style={styles.buttons}>
            <PageButton
              kind="secondary"
              title={i18n.t('vcSingleUseCardBottomSheet.shopInstore')}
              containerStyle={styles.half}
              onPress={props.handleInStorePress}
            />
            <PageButton
              title={i18n.t('vcSingleUseCardBottomSheet.shopOnline')}
              containerStyle={styles.half}
              onPress={props.handleOnlinePress}
            />
          </View>
        ) : (
          <PageButton
            title={props.buttonText}
            disabled={props.disableButton}
            onPress={() => {
              GAEventCatalog.OnDemand.CreateSingleUseCardPress(...place, 'create_single_use_card_button');
              props.onPress();
            }}
          />
        )}
      </View>
      <Sheet isVisible={isOpen} title={i18n.t('faq.frequentAskQuestion')} onClose={close}>
        <VCOnDemandBottomSheetSingleUseSections hideHeading onLeave={close} />
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacing.EIGTH },
  handle: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SIX,
    minHeight: 44,
    marginTop: -Spacing.EIGTH,
  },
  bar: { width: 50, height: 4, borderRadius: 3, backgroundColor: theme.colors.backgroundDarkGreyTransparent },
  buttons: { flexDirection: 'row', gap: Spacing.EIGTH },
  half: { flex: 1 },
});
