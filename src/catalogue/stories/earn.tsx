/*
 * Builds the story groups for the earn tab: offer icons, offer cards, carousel cards and the
 * introductory note, all fed from fixed sample data. The sample objects near the top are spread
 * into the cards first and each story's own props follow, so a story changes a sample value by
 * naming the prop again. Pictures are inline SVG data URIs, so the samples bring their own images
 * instead of fetching them. Press handlers are no-ops, and open or closed states come from
 * mapOpenCloseStatus, called anew on each render.
 */
import { CenterView } from '@/components/layout/CenterView';
import { GUTTER } from '@/components/page/frame';
import { Colors } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { CircularOfferCard } from '@/features/rewards/earn/cards/CircularOfferCard';
import { EarnGiftCard } from '@/features/rewards/earn/cards/EarnGiftCard';
import { LargeOfferCard } from '@/features/rewards/earn/cards/LargeOfferCard';
import { LargeOfferCardV2 } from '@/features/rewards/earn/cards/LargeOfferCardV2';
import { offerCarouselStyles } from '@/features/rewards/earn/cards/offerCarouselStyles';
import { SmallOfferCard } from '@/features/rewards/earn/cards/SmallOfferCard';
import {
  GasOfferIcon,
  OtherOfferIcon,
  RestaurantOfferIcon,
  StoreOfferIcon,
} from '@/features/rewards/earn/cards/offerIcons';
import { OfferCardWidths, OfferCategories } from '@/features/rewards/earn/model/earnConstants';
import { mapOpenCloseStatus } from '@/features/rewards/earn/earnUtils';
import { EarnTabNote } from '@/navigation/tabs/EarnTabTooltip';
import { centred } from '../centred';
import type { StoryGroup } from '../storyTypes';

/**
 * Percent-encoding is what keeps the URI whole: a raw # in a colour such as #a3301f would start
 * the fragment and cut the picture off there. The content goes in unescaped, so it must already be
 * valid SVG markup. Only the width varies; the height stays at 120.
 */
const svg = (width: number, content: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="120">${content}</svg>`,
  )}`;
/**
 * A 120 by 120 square whose circle, centred at 60 with radius 28, spans 32 to 88 on both axes,
 * leaving an even margin if a card crops the logo to a round shape.
 */
const logo = svg(
  120,
  '<rect width="120" height="120" fill="#a3301f"/><circle cx="60" cy="60" r="28" fill="#ffe0d2"/>',
);
/**
 * Four times as wide as it is high (480 by 120). The circle sits off centre, from 356 to 404
 * across and 16 to 64 down, so cropping or stretching shows at once.
 */
const place = svg(
  480,
  '<rect width="480" height="120" fill="#ffe0d2"/><circle cx="380" cy="40" r="24" fill="#f5a742"/>',
);

const doNothing = () => undefined;
const address = '157 Alder Avenue';
/**
 * Carries no logoUrl: the carousel story adds one, while the All Offers story renders the card
 * without it.
 */
const gas = {
  title: 'Juniper Fuel',
  distance: '0.5 mi',
  savingsText: '5¢/gal',
  savingsSubtext1: '$2.24',
  savingsSubtext2: '$2.29',
  category: OfferCategories.GAS,
  onPress: doNothing,
};
/**
 * Its title also feeds the circular card and the gift card, which don't spread the object, so a
 * new title shows up in five stories.
 */
const restaurant = {
  uuid: 'sample',
  title: 'Lantern Noodles',
  logoUrl: logo,
  hubViewUrl: place,
  distance: '0.5 mi',
  chipText: 'Up to $10',
  category: OfferCategories.RESTAURANT,
  onPress: doNothing,
};
/**
 * Spread after restaurant in both carousel stories. The two objects have no key in common, so
 * their order matters only once one is added to both.
 */
const inCarousel = {
  hubviewImageWidth: OfferCardWidths.OTHER - Spacing.TWO,
  containerStyle: offerCarouselStyles.largeOfferCardInCarousel,
};
const onGrey = { backgroundColor: Colors.lightGrey };

/**
 * The const assertion keeps each pair a tuple of name and component. Without it both elements
 * would widen to a union of string and component, and Icon could not be used as a JSX tag. Each
 * pair becomes a group of its own, for example Icons/GasOfferIcon with three stories.
 */
export const offerIconStories = (
  [
    ['GasOfferIcon', GasOfferIcon],
    ['OtherOfferIcon', OtherOfferIcon],
    ['RestaurantOfferIcon', RestaurantOfferIcon],
    ['StoreOfferIcon', StoreOfferIcon],
  ] as const
).map(([name, Icon]): StoryGroup => ({
  title: `Icons/${name}`,
  decorator: centred,
  stories: [
    { name: name === 'RestaurantOfferIcon' ? 'default)' : 'default', render: () => <Icon /> },
    { name: 'small (24x24)', render: () => <Icon width={24} height={24} /> },
    { name: 'large (64x64)', render: () => <Icon width={64} height={64} /> },
  ],
}));

/**
 * No decorator is set on these groups because each story wraps its card in CenterView itself,
 * which lets the All Offers story pass its own padding.
 */
export const offerCardStories: StoryGroup[] = [
  {
    title: 'SmallOffer Card',
    stories: [
      {
        name: 'In Gas Offers Carousel',
        render: () => (
          <CenterView>
            <SmallOfferCard {...gas} logoUrl={logo} openCloseStatus={mapOpenCloseStatus(1)} />
          </CenterView>
        ),
      },
      {
        name: 'In All Offers page',
        // The title has to come after the spread: the last one wins, so the card reads Tidewater
        // Gas and not Juniper Fuel.
        render: () => (
          <CenterView>
            <SmallOfferCard
              {...gas}
              title="Tidewater Gas"
              openCloseStatus={mapOpenCloseStatus(0)}
              address={address}
              chipText="Up to $10"
              showCTA
            />
          </CenterView>
        ),
      },
    ],
  },
  {
    title: 'LargeOffer Card',
    stories: [
      {
        name: 'In Top Offers Carousel',
        render: () => (
          <CenterView>
            <LargeOfferCard
              {...restaurant}
              {...inCarousel}
              savingsText="23%"
              savingsSubtext1="Spend Back"
              openCloseStatus={mapOpenCloseStatus(1)}
            />
          </CenterView>
        ),
      },
      {
        name: 'In All Offers page',
        // Leaves out inCarousel, so neither the carousel width nor its container style applies;
        // the gutter on both sides stands in for the page's margin.
        render: () => (
          <CenterView containerStyle={{ paddingHorizontal: GUTTER }}>
            <LargeOfferCard
              {...restaurant}
              savingsText="23%"
              savingsSubtext1="Spend Back"
              openCloseStatus={mapOpenCloseStatus(0)}
              address={address}
              description="Hand-pulled noodles, small plates and iced tea, a few steps from the river market."
              showCTA
            />
          </CenterView>
        ),
      },
    ],
  },
];

export const carouselCardStories: StoryGroup[] = [
  {
    title: 'CircularOffer Card',
    stories: [
      {
        name: 'In Offers in the neighborhood Carousel',
        // Passes the fields one by one because only some of the restaurant sample is wanted: no
        // uuid, wide picture or chip text.
        render: () => (
          <CenterView containerStyle={onGrey}>
            <CircularOfferCard
              title={restaurant.title}
              logoUrl={logo}
              distance="0.5mi"
              savingsText="23% back"
              category={OfferCategories.RESTAURANT}
              onPress={doNothing}
            />
          </CenterView>
        ),
      },
    ],
  },
  {
    title: 'EarnGiftCard',
    stories: [
      {
        name: 'In Earn on Gift Cards carousel',
        render: () => (
          <CenterView containerStyle={onGrey}>
            <EarnGiftCard
              logoUrl={logo}
              title={restaurant.title}
              savingsText="%15 Back"
              chipText="Spend $50"
              onPress={doNothing}
            />
          </CenterView>
        ),
      },
    ],
  },
  {
    title: 'LargeOffer Card V2',
    stories: [
      {
        name: 'In Top Offers Carousel',
        // Takes the same two sample objects as the LargeOfferCard carousel story, so the two
        // versions can be compared on equal data.
        render: () => (
          <CenterView>
            <LargeOfferCardV2
              {...restaurant}
              {...inCarousel}
              savingsText="23% Back"
              openCloseStatus={mapOpenCloseStatus(1)}
            />
          </CenterView>
        ),
      },
    ],
  },
];

/**
 * A single group, whereas the other exports here are arrays; whoever gathers them must not spread
 * this one.
 */
export const earnIntroductionStories: StoryGroup = {
  title: 'Earn tab',
  stories: [{ name: 'Introduction', render: () => <EarnTabNote onClose={doNothing} onGoBack={doNothing} /> }],
};
