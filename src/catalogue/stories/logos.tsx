/*
 * Shows the logo components in picture grids: variants of VorplaLogo, the card networks beside the
 * wallet, and letter logos for stores. Each story's render builds a list of name and picture pairs
 * and hands it to PictureGrid. The lists are made when a story renders, not on import.
 */
import { CardNetworkLogo } from '@/components/logos/CardNetworkLogo';
import { MerchantInitialLetterLogo } from '@/components/logos/MerchantInitialLetterLogo';
import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { WalletIcon } from '@/components/logos/WalletIcon';

import { PictureGrid } from '../PictureGrid';
import type { StoryGroup } from '../storyTypes';

const brands = ['visa', 'mastercard', 'amex', 'discover', 'other'];

export const logoStories: StoryGroup = {
  title: 'Logos',
  stories: [
    {
      name: 'Brand',
      render: () => (
        <PictureGrid
          pictures={[
            { name: 'Word mark', picture: <VorplaLogo /> },
            { name: 'Vorpla Up', picture: <VorplaLogo isVorplaUp /> },
            { name: 'Premium', picture: <VorplaLogo isVorplaPremium /> },
            { name: 'Letter', picture: <VorplaLogo isVorplaOrangeV width={45} height={50} /> },
          ]}
        />
      ),
    },
    {
      name: 'Ways to pay',
      render: () => (
        <PictureGrid
          pictures={[
            ...brands.map((brand) => ({ name: brand, picture: <CardNetworkLogo brand={brand} /> })),
            { name: 'wallet', picture: <WalletIcon /> },
          ]}
        />
      ),
    },
    {
      name: 'Stores without a logo',
      // TypeScript infers the inner arrays as mixed strings and numbers, so String and Number
      // settle the two types again: ['An Oak Table', 44] becomes a store name and a logoSize of
      // 44.
      render: () => (
        <PictureGrid
          pictures={[
            ['The Corner Shop', 56],
            ['An Oak Table', 44],
            ['dr. green', 36],
          ].map(([storeName, logoSize]) => ({
            name: String(storeName),
            picture: <MerchantInitialLetterLogo storeName={String(storeName)} logoSize={Number(logoSize)} />,
          }))}
        />
      ),
    },
  ],
};
