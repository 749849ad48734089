/*
 * Presents the referral offer as a page with a banner, a headline and three rows, and leads on to
 * the referral screen. The reward comes in as a route parameter and is formatted once for all the
 * texts. Closing goes back, while inviting goes back and then opens `UserReferral`.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { Gift } from '@/components/illustrations/Gift';
import { useFrameWidth } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { rewardText } from './model/useInvitation';

/** From which purchase on a friend counts. */
const PURCHASE_LIMIT = 4000;
/**
 * Taken from the theme once, at module level, so `ItemRow` can use it as well.
 */
const { colors } = theme;

/** What inviting friends brings, before the friends are chosen. */
export function UserReferralModalView() {
  const navigation = useNavigation();
  // The banner is sized from the frame's width, so it scales with it: at 400 the banner is 240
  // high and the gift 220, which leaves 10 above and below.
  const width = useFrameWidth();
  // The same text serves as what is given and what is got, so the headline names one amount for
  // both sides. `PURCHASE_LIMIT` goes through `rewardText` too and must be in the same unit,
  // cents: 4000 stands for 40.00.
  const amount = rewardText(useRouteParams<'UserReferralModalView'>().amount);

  // The order matters: this page leaves the stack first, so going back from `UserReferral` leads
  // to where the shopper was before and not to this offer again.
  function invite() {
    GAEventCatalog.UserReferral.ButtonPressed();
    navigation.goBack();
    navigation.navigate('UserReferral');
  }

  return (
    <Page
      header={{ actionLeft: { text: i18n.t('close'), onPress: navigation.goBack } }}
      foot={<PageButton title={i18n.t('userReferralModalView.inviteFriends')} onPress={invite} />}
    >
      <View style={[styles.banner, { height: width * 0.6 }]}>
        <Gift height={width * 0.55} />
      </View>
      <VorplaTextV2 dynamicType="Title1" color="primary" accessibilityRole="header">
        {i18n.t('userReferralModalView.giveAndGet', { give: amount, get: amount })}
      </VorplaTextV2>
      <ItemRow
        iconName="email"
        backgroundColor={colors.lilacBackground}
        title={i18n.t('userReferralModalView.invite', { amount })}
      />
      <ItemRow
        iconName="shopping-bag"
        backgroundColor={colors.backgrounds.lightYellow}
        title={i18n.t('userReferralModalView.bothEarn', {
          amount,
          purchaseLimit: rewardText(PURCHASE_LIMIT),
        })}
      />
      <ItemRow
        iconName="payments"
        backgroundColor={colors.lightGreenBackground}
        title={i18n.t('userReferralModalView.referMore')}
      />
    </Page>
  );
}

/**
 * `iconName` is limited to `IconName`, so an icon that `MaterialIcon` doesn't have fails to
 * compile.
 */
type ItemProps = { iconName: IconName; backgroundColor: string; title: string };

/**
 * The background is the only part of the look that differs from row to row; the icon keeps the
 * primary colour on each of them.
 */
const ItemRow = ({ iconName, backgroundColor, title }: ItemProps) => (
  <View style={styles.item}>
    <View style={[styles.icon, { backgroundColor }]}>
      <MaterialIcon name={iconName} size={20} color={colors.primary} />
    </View>
    <VorplaTextV2 dynamicType="Body" color="primary" style={styles.title}>
      {title}
    </VorplaTextV2>
  </View>
);

/**
 * `flex: 1` on the title lets long text wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  banner: { alignItems: 'center', justifyContent: 'center' },
  item: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN },
  icon: { padding: Spacing.EIGTH + Spacing.FOUR, borderRadius: 12 },
  title: { flex: 1 },
});
