/*
 * Puts the loaded game campaigns under a heading, in a carousel. The heading's link takes the
 * whole list along to the explore page, while a pressed card takes just its own campaign to the
 * details.
 */
import { View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { LinkButton } from '@/components/buttons/LinkButton';
import { GUTTER } from '@/components/page/frame';
import { Section } from '@/components/page/Section';
import { AppOfferCarousel } from './cards/AppOfferCarousel';
import { useGameCampaigns } from './useGameCampaigns';

/** The games on offer, for a page without a gutter. Nothing where there are none. */
export function GamesRow() {
  const navigation = useNavigation();
  const { data: campaigns } = useGameCampaigns();
  // Also holds while there is no data yet.
  if (!campaigns?.length) return null;
  // The heading alone gets a margin here, since the carousel sets the gutter on its outer cards
  // itself.
  return (
    <View testID="games-row">
      <Section
        title={i18n.t('playtime.gamesTitle')}
        style={{ marginHorizontal: GUTTER }}
        right={
          <LinkButton
            title={i18n.t('playtime.allGames')}
            onPress={() => navigation.navigate('AppOfferExplorePage', { campaigns })}
          />
        }
      />
      <AppOfferCarousel
        isGameOffer
        offers={campaigns}
        onPress={(adjoeGame) => navigation.navigate('AdjoeDetails', { adjoeGame })}
      />
    </View>
  );
}
