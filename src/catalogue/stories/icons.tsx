/*
 * Lays out the app's icons in grids, one story for each family: plans and brand, progress rings,
 * small pictures and payment-streak tiers. Each story hands PictureGrid a list of captions and
 * ready-made elements, in the order they should appear. Series that differ in one value only, such
 * as size or tier, are mapped from the arrays below, while special cases are written out.
 */
import { AddAPhotoIcon } from '@/components/icons/AddAPhotoIcon';
import { BedroomBabyIcon } from '@/components/icons/BedroomBabyIcon';
import { CashbackIcon } from '@/components/icons/CashbackIcon';
import { ChatbotIcon } from '@/components/icons/ChatbotIcon';
import { CircularProcessIndicatorIcon } from '@/components/icons/CircularProcessIndicatorIcon';
import { ColoredPayIcon } from '@/components/icons/ColoredPayIcon';
import { ColoredQuestionIcon } from '@/components/icons/ColoredQuestionIcon';
import { ColoredRocketIcon } from '@/components/icons/ColoredRocketIcon';
import { CanadaFlag, UnitedStatesFlag } from '@/components/icons/flags';
import { FlatPageInfoIcon } from '@/components/icons/FlatPageInfoIcon';
import { HealthAndBeautyIcon } from '@/components/icons/HealthAndBeautyIcon';
import { LumivoIcon } from '@/components/icons/LumivoIcon';
import { PaymentStreakIcons } from '@/components/icons/paymentStreakIcons/PaymentStreakIcons';
import { PremiumIcon } from '@/components/icons/PremiumIcon';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { VorplaCardIcon } from '@/components/icons/VorplaCardIcon';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';
import { theme } from '@/components/styles/theme';

import { PictureGrid } from '../PictureGrid';
import type { StoryGroup } from '../storyTypes';

/**
 * Feeds both the premium icons and the progress rings, so a size added here must be accepted by
 * both components. The const assertion keeps the entries as literals, which a prop limited to
 * certain size names needs.
 */
const sizes = ['mini', 'small', 'medium', 'large'] as const;
/**
 * Short names serve as captions and are completed to the full tier key where the icon is rendered:
 * gold becomes payment_streak_tier_gold. A changed spelling here therefore changes the key too, in
 * both tier stories.
 */
const tiers = ['bronze', 'silver', 'gold', 'platinum', 'diamond', 'onyx'];
const lumivoPlate = { borderRadius: 80, backgroundColor: theme.colors.lumivoDarkPurple };

export const iconStories: StoryGroup = {
  title: 'Icons',
  stories: [
    {
      name: 'Plans and brand',
      // The four mapped sizes come first, then ten single variants, fourteen pictures in all. Only
      // the ring variant gets the dark round plate, passed as its container style, so that its
      // gradient border can be seen against it.
      render: () => (
        <PictureGrid
          pictures={[
            ...sizes.map((size) => ({
              name: `Premium ${size}`,
              picture: <PremiumIcon isVorplaIcon vorplaIconSize={size} />,
            })),
            { name: 'grey', picture: <PremiumIcon isVorplaIcon vorplaIconSize="large" inActive={false} /> },
            { name: 'flat', picture: <PremiumIcon isVorplaIcon vorplaIconSize="small" color="secondary" /> },
            { name: 'glyph', picture: <PremiumIcon icon="star" /> },
            { name: 'Lumivo', picture: <LumivoIcon iconSize="large" /> },
            {
              name: 'ring',
              picture: <LumivoIcon iconSize="large" hasGradientBorder iconContainerStyle={lumivoPlate} />,
            },
            { name: 'flat, text', picture: <LumivoIcon iconSize="medium" color="primary" text="Lumivo" /> },
            { name: 'App icon', picture: <VorplaLogoIcon /> },
            { name: 'classic', picture: <VorplaLogoIcon classicIcon /> },
            { name: 'Card tab', picture: <VorplaCardIcon active /> },
            { name: 'not active', picture: <VorplaCardIcon /> },
          ]}
        />
      ),
    },
    {
      name: 'Progress rings',
      // The first four rings hold the value at 75 and vary the size; the rest leave the size out
      // and vary the state. Zero and no value are separate entries because a truthiness test would
      // treat them alike, and here the two can be compared. The 50 ring also runs anticlockwise.
      render: () => (
        <PictureGrid
          pictures={[
            ...sizes.map((size) => ({
              name: size,
              picture: <CircularProcessIndicatorIcon icon="bolt" iconSize={size} value={75} />,
            })),
            {
              name: '50',
              picture: <CircularProcessIndicatorIcon icon="bolt" value={50} clockwise={false} />,
            },
            { name: '20', picture: <CircularProcessIndicatorIcon icon="bolt" value={20} /> },
            { name: '0', picture: <CircularProcessIndicatorIcon icon="bolt" value={0} /> },
            { name: 'no value', picture: <CircularProcessIndicatorIcon icon="bolt" /> },
            { name: 'error', picture: <CircularProcessIndicatorIcon icon="bolt" error /> },
            { name: 'disabled', picture: <CircularProcessIndicatorIcon icon="bolt" disabled /> },
          ]}
        />
      ),
    },
    {
      name: 'Small pictures',
      // Sizes are given only where a picture should differ from its own default. Both flags get 40
      // by 24, so they line up as a pair. The spend and success icons appear twice, plain and then
      // with one prop changed, to show what that prop does.
      render: () => (
        <PictureGrid
          pictures={[
            { name: 'Filter', picture: <FlatPageInfoIcon /> },
            { name: 'Kids', picture: <BedroomBabyIcon /> },
            { name: 'Beauty', picture: <HealthAndBeautyIcon /> },
            { name: 'Chat', picture: <ChatbotIcon /> },
            { name: 'Add a photo', picture: <AddAPhotoIcon width={24} height={24} /> },
            { name: 'US', picture: <UnitedStatesFlag width={40} height={24} /> },
            { name: 'Canada', picture: <CanadaFlag width={40} height={24} /> },
            { name: 'Pay', picture: <ColoredPayIcon /> },
            { name: 'Rocket', picture: <ColoredRocketIcon iconWidth={60} iconHeight={60} /> },
            { name: 'Question', picture: <ColoredQuestionIcon size="medium" /> },
            { name: 'Spend', picture: <SpendTokenIcon /> },
            { name: 'greyed out', picture: <SpendTokenIcon colorIcon={theme.colors.texts.disabled} /> },
            { name: 'Cashback', picture: <CashbackIcon /> },
            { name: 'Success', picture: <SuccessIcon /> },
            { name: 'Success, animated', picture: <SuccessIcon isAnimated /> },
          ]}
        />
      ),
    },
    {
      name: 'Payment-streak tiers',
      // One picture for each tier, in the order of the array, from bronze to onyx, all at the
      // large size.
      render: () => (
        <PictureGrid
          pictures={tiers.map((tier) => ({
            name: tier,
            picture: (
              <PaymentStreakIcons paymentStreakTier={`payment_streak_tier_${tier}`} iconSize="large" />
            ),
          }))}
        />
      ),
    },
    {
      name: 'Payment-streak tiers in white',
      // White icons need a coloured ground to be visible, hence the backgroundColor on the grid.
      // No iconSize is passed, so these show at the component's own default and may differ in size
      // from the story above.
      render: () => (
        <PictureGrid
          backgroundColor={theme.colors.action}
          pictures={tiers.map((tier) => ({
            name: tier,
            picture: <PaymentStreakIcons paymentStreakTier={`payment_streak_tier_${tier}`} isWhiteIcon />,
          }))}
        />
      ),
    },
  ],
};
