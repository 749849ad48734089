/*
 * Shows AutoTextLink picking contact details out of running text, first with phone matching alone,
 * then with phone and email matching and a custom link style.
 */
import { AutoTextLink } from '@/components/links/AutoTextLink';

import { onPage } from '../centred';
import type { StoryGroup } from '../storyTypes';

const opening = 'You can call our support anytime 24/7 on +1-8005550199';
/**
 * The leading full stop puts punctuation directly after the number, or after the email address in
 * the second story.
 */
const ending = '. we are always ready to resolve any issues you may be having. thank you';

export const autoTextLinkStories: StoryGroup = {
  title: 'AutoTextLink',
  decorator: onPage,
  stories: [
    {
      name: 'show phone number as link',
      render: () => <AutoTextLink text={opening + ending} phone email={false} url={false} />,
    },
    {
      name: 'show phone number and email as link',
      render: () => (
        <AutoTextLink
          text={`${opening} or send us an email at support@vorpla.example${ending}`}
          phone
          email
          url={false}
          linkStyle={{ fontWeight: 'bold', color: '#e32' }}
        />
      ),
    },
  ],
};
