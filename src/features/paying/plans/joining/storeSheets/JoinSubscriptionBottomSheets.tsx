/*
 * Invites the shopper to join a plan from a store. `PlanInvitationSheet` picks the body for the
 * plan and hosts it in a modal, and each body fills the common `Invitation` frame with its texts
 * and events. The premium body is also exported for use outside the modal, as
 * `PremiumInvitationScreen` does. Pressing the main button closes the invitation, logs the press
 * and opens the join screen, in that order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getStoreJoinPremiumFunnel } from '@/analytics/funnels/funnels';
import { BaseButton } from '@/components/buttons/BaseButton';
import { ModalHost } from '@/components/modals/ModalHost';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { CenteredText } from '@/components/text/CenteredText';
import { useOnMount } from '@/components/hooks/useOnMount';
import { LumivoWord, PlanBadge } from '../../common/PlanLogo';
import { openJoinScreen } from '../../model/planEntryHelpers';
import type { PlanKey } from '../../model/types';

type Props = { merchant: { name: string }; onClose: () => void };

type InvitationProps = {
  plan: PlanKey;
  buttonTitle: string;
  /**
   * Runs when the frame mounts, not when a flag turns visible, so mounting an invitation early
   * would also log it early.
   */
  onShown: () => void;
  onPressed: () => void;
  onClose: () => void;
  children: ReactNode;
};

function Invitation({ plan, buttonTitle, onShown, onPressed, onClose, children }: InvitationProps) {
  const navigation = useNavigation();
  useOnMount(onShown);
  // Closing comes first because `onClose` may be a step back, as on `PremiumInvitationScreen`: the
  // invitation should have left before the join screen is opened.
  const join = () => {
    onClose();
    onPressed();
    openJoinScreen(navigation, plan);
  };
  return (
    <View style={styles.sheet}>
      <BaseButton type="icon" icon="close" iconSize={26} onPress={onClose} style={styles.close} />
      <View style={styles.badge}>
        <PlanBadge plan={plan} size={66} />
      </View>
      <View style={styles.texts}>{children}</View>
      <PageButton title={buttonTitle} onPress={join} />
    </View>
  );
}

/**
 * The store's name goes into the title and, as `store_name`, into both events. The funnel is asked
 * for anew at each event and isn't kept from the first.
 */
export function PremiumJoinSubscriptionBottomSheet({ merchant: { name }, onClose }: Props) {
  const { JoinPremiumShown, JoinPremiumPressed } = GAEventCatalog.PremiumFunnels;
  return (
    <Invitation
      plan="premium"
      buttonTitle={i18n.t('premiumButton.unlockPremium')}
      onShown={() => JoinPremiumShown(getStoreJoinPremiumFunnel(), { store_name: name })}
      onPressed={() => JoinPremiumPressed(getStoreJoinPremiumFunnel(), { store_name: name })}
      onClose={onClose}
    >
      <CenteredText type="Title1" color="primary">
        {i18n.t('joinPremiumSliceUpModal.title', { merchantName: name })}
      </CenteredText>
      <CenteredText type="Callout" color="info" style={styles.subTitle}>
        {i18n.t('joinPremiumSliceUpModal.subTitle')}
      </CenteredText>
    </Invitation>
  );
}

/**
 * The plan's name is a component here and can't be put into a translated string. So the title is
 * split: the first text holds the store's name, and the second stands in a row with `LumivoWord`.
 */
export function LumivoJoinSubscriptionBottomSheet({ merchant: { name }, onClose }: Props) {
  return (
    <Invitation
      plan="lumivo"
      buttonTitle={i18n.t('continue')}
      onShown={() => GAEventCatalog.VorplaLumivo.LumivoBottomSheetSeen(name)}
      onPressed={() => GAEventCatalog.VorplaLumivo.LumivoBottomSheetContinuePressed(name)}
      onClose={onClose}
    >
      <CenteredText type="Title1" color="primary">
        {i18n.t('vorplaItWithLumivo', { merchant: name })}
      </CenteredText>
      <View style={styles.line}>
        <CenteredText type="Title1" color="primary" accessibilityRole="text">
          {i18n.t('vorplaItWithLumivo2')}
        </CenteredText>
        <LumivoWord />
      </View>
    </Invitation>
  );
}

/**
 * The keys also set which plans `PlanInvitationSheet` accepts, through `keyof typeof bodies`, so a
 * new entry widens that prop by itself.
 */
const bodies = { premium: PremiumJoinSubscriptionBottomSheet, lumivo: LumivoJoinSubscriptionBottomSheet };

/** At a store that is open to members only. */
export function PlanInvitationSheet({
  plan,
  isVisible,
  ...invitation
}: Props & { plan: keyof typeof bodies; isVisible: boolean }) {
  // The map lives outside the component, so `Body` stays the same between renders and isn't
  // mounted again. Another `plan` does mount the other body, which logs its own shown event.
  const Body = bodies[plan];
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={invitation.onClose}
      accessibilityLabel={invitation.merchant.name}
      style={styles.host}
    >
      <Body {...invitation} />
    </ModalHost>
  );
}

/**
 * `badge` is raised by `Spacing.THIRTYTWO` and `host` is padded by the same amount, so the two
 * have to change together.
 */
const styles = StyleSheet.create({
  // Room for the badge, which stands above the sheet's edge.
  host: { paddingTop: Spacing.THIRTYTWO },
  sheet: {
    paddingHorizontal: Spacing.SIXTEEN,
    paddingBottom: Spacing.THIRTYTWO,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  close: { alignSelf: 'flex-end', minWidth: 44, minHeight: 44, marginVertical: Spacing.EIGTH },
  badge: { position: 'absolute', top: -Spacing.THIRTYTWO, alignSelf: 'center' },
  texts: { marginHorizontal: Spacing.EIGTH, marginBottom: Spacing.TWENTYFOUR },
  subTitle: { marginTop: Spacing.SIXTEEN },
  line: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.SIX },
});
