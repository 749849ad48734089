import { getEarnContentLink } from '../earnUtils';
import type { WaysToEarnItem } from '../model/types';
import { WaysToEarnCard } from './WaysToEarnCard';

type Props = {
  items: WaysToEarnItem[];
  userId: string;
  isStandardUser: boolean;
  /** With the note on what is most popular, or new. */
  hasBadges?: boolean;
  onSignIn?: () => void;
};

/** A card for each entry that leads somewhere on this phone. */
export const WaysToEarnCards = ({ items, userId, isStandardUser, hasBadges, onSignIn }: Props) =>
  items.map((item) => {
    const link = getEarnContentLink(item, isStandardUser);
    return link ? (
      <WaysToEarnCard
        key={`${item.source}-${item.title}`}
        title={item.title}
        body={item.body}
        source={item.source}
        pill={item.pill}
        ctaLink={link}
        openUrlInWebView={item.open_url_in_web_view}
        userId={userId}
        featureBadgeText={hasBadges ? item.feature_badge_text : undefined}
        logoUrl={item.logo_url}
        onOpenLoginSignupModal={onSignIn}
      />
    ) : null;
  });
