/*
 * Shows the first few ways to earn as cards, with a link to the full list beside the title.
 * `useWaysToEarn` supplies both the short and the full list; the cards get the short one, the full
 * one is handed to the next screen. A shopper who isn't a standard user is sent to `onSignIn`
 * instead.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LinkButton } from '@/components/buttons/LinkButton';
import { GUTTER } from '@/components/page/frame';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { WaysToEarnCards } from '../waysToEarn/WaysToEarnCards';
import { useWaysToEarn } from './useWaysToEarn';

type Props = { userId: string; isStandardUser: boolean; onSignIn: () => void };

export function WaysToEarnSection({ userId, isStandardUser, onSignIn }: Props) {
  const navigation = useNavigation();
  const { waysToEarn, banners } = useWaysToEarn();
  // The hooks stand above this return, so they run in the same order whether or not there are
  // banners.
  if (!banners.length) return null;

  function showAll() {
    if (!isStandardUser) return onSignIn();
    GAEventCatalog.EarnTab.ViewAllWaysToEarnButtonClicked();
    // Passes the whole list, not `banners`, which is cut after three.
    navigation.navigate('AllWaysToEarn', { waysToEarn, userId });
  }

  return (
    <Section
      title={i18n.t('bannerListTitle')}
      right={<LinkButton title={i18n.t('viewAllText')} onPress={showAll} />}
      style={styles.section}
    >
      <View style={styles.cards}>
        <WaysToEarnCards
          items={banners}
          userId={userId}
          isStandardUser={isStandardUser}
          hasBadges
          onSignIn={onSignIn}
        />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: GUTTER, marginBottom: Spacing.THIRTYTWO },
  cards: { gap: Spacing.EIGTH + Spacing.FOUR },
});
