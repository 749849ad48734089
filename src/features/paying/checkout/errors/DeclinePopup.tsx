/*
 * Draws the popup for a declined checkout out of two sources: what staff have configured for the
 * decline's reason, read from the store, and built-in texts for what they left out.
 * `getDeclineContent` picks the configured parts in the current language, and the component fills
 * the gaps. The action settled on here picks one callback from `actions`, and both the button and
 * the modal's own closing run it.
 */
import type { ComponentType } from 'react';
import { StyleSheet, ScrollView } from 'react-native';
import { CatWithSkein } from '@/components/illustrations/CatWithSkein';
import { FailureCross } from '@/components/illustrations/FailureCross';
import type { IllustrationProps } from '@/components/illustrations/Illustration';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { RETRY_REASON } from '../declineConstants';
import type { Decline } from '../model/types';
import { BoxOfGears } from './BoxOfGears';
import { getDeclineContent, type DeclineAction, type DeclineConfig } from './errorHelpers';

/**
 * Looked up by the image name in the staff's configuration, which may be one that isn't listed
 * here; hence `Partial`.
 */
const pictures: Partial<Record<string, ComponentType<IllustrationProps>>> = {
  fail: FailureCross,
  cat: CatWithSkein,
  boxOfGears: BoxOfGears,
};

type Props = { decline: Decline; actions: Record<DeclineAction, () => void> };

/** Says why the checkout can't go on. Its one button is the only way out, so there always is one. */
export function DeclinePopup({ decline, actions }: Props) {
  const configs = useAppSelector((state) => selectAdminDashRemoteConfig(state).declineConfigs) as
    Record<string, DeclineConfig> | undefined;
  const content = getDeclineContent(decline, configs, i18n.currentLocale());
  // `content.action` is undefined where the configuration names no known action. A decline with
  // `RETRY_REASON` then gets 'retry' and any other gets 'returnToStore', so the lookup in
  // `actions` finds a callback.
  const action = content.action ?? (decline.reason === RETRY_REASON ? 'retry' : 'returnToStore');
  const header = content.header ?? i18n.t('checkout.declined');
  // Header and paragraphs come from the same source: configured paragraphs without a configured
  // header are dropped, or they would stand under the general header.
  const paragraphs = content.header ? content.paragraphs : [i18n.t('checkout.declinedText')];
  // No configured image means the cross. A name missing from `pictures` gives undefined, and the
  // popup is drawn without a picture.
  const Picture = pictures[content.image ?? 'fail'];

  return (
    <ModalHost
      isVisible
      onClose={actions[action]}
      onBackdropPress={null}
      swipeToClose={false}
      accessibilityLabel={header}
      testID="decline-popup"
    >
      <SliceUpModal hideHeaderBar>
        <ScrollView contentContainerStyle={styles.body}>
          {Picture && <Picture width={200} style={styles.picture} />}
          <VorplaTextV2 dynamicType="Title2" color="primary" accessibilityRole="header">
            {header}
          </VorplaTextV2>
          {paragraphs.map((text) => (
            <VorplaTextV2 key={text} dynamicType="Body" color="info">
              {text}
            </VorplaTextV2>
          ))}
          <PageButton
            title={content.button ?? i18n.t(action === 'retry' ? 'tryAgain' : 'close')}
            onPress={actions[action]}
          />
        </ScrollView>
      </SliceUpModal>
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacing.SIXTEEN, padding: Spacing.SIXTEEN, paddingTop: Spacing.TWENTYFOUR },
  picture: { alignSelf: 'center' },
});
