import { memo, useState } from 'react';
import { Image as PlainImage, Platform } from 'react-native';
import { Image, useTries } from '@/platform/webImage';
import { useLoadTracker } from '@/core/store/hooks';

type Props = {
  offerTitle: string;
  offerUuid: string;
  offerHubViewUrl: string;
  /** Without one, that of the card. */
  imageWidth?: number;
  imageHeight: number;
};

/** The picture of an offer's place. What the cached view can't show, the plain one tries. */
export const OfferImage = memo(function OfferImage(props: Props) {
  const { offerTitle, offerUuid, offerHubViewUrl, imageWidth = '100%', imageHeight } = props;
  const [isLoaded, setLoaded] = useState<boolean>();
  const [hasCacheFailed, setCacheFailed] = useState(false);
  const { tries, fail } = useTries();
  useLoadTracker('offer_badge_image_loaded', isLoaded, [
    { name: 'offer_title', value: offerTitle },
    { name: 'offer_uuid', value: offerUuid },
  ]);

  const style = { width: imageWidth, height: imageHeight } as const;
  const loading = { onLoadStart: () => setLoaded(false), onLoadEnd: () => setLoaded(true) };
  return Platform.OS === 'ios' || hasCacheFailed ? (
    <PlainImage
      key={tries}
      accessible={false}
      alt=""
      source={{ uri: offerHubViewUrl }}
      style={style}
      onError={fail}
      {...loading}
    />
  ) : (
    <Image
      accessibilityLabel=""
      source={offerHubViewUrl}
      contentFit="cover"
      style={style}
      onError={() => setCacheFailed(true)}
      {...loading}
    />
  );
});
