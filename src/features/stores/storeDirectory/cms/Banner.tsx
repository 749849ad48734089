import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { Image, type ImageSource } from '@/platform/webImage';
import { useAppDispatch, useLoadTracker } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { setDeepLinkUrl } from '@/navigation/routes/deepLinkSlice';
import { openSite } from '@/navigation/routes/openSite';
import { BannerType } from './cmsConstants';
import { cmsImageUrl, getBannerHeight } from './cmsHelpers';
import type { CmsImage } from '../model/cms/cmsTypes';

/** What the screen around a banner gives it. */
export type BannerHost = {
  slug?: string;
  profileCountryCode?: string;
  /** Opens a screen of the app by its route's name. */
  navigateWithin?: (destination: string) => void;
  /** For banners about the virtual card. */
  checkFlow?: (destination: string) => void;
};

type Props = BannerHost & {
  type?: string;
  destination?: string;
  image?: CmsImage;
  /** Comes with the app, and stands in for a missing `image`. */
  localImage?: ImageSource | number;
  displayInCountry?: string | string[];
  height?: string;
  /** Its place in a carousel, from 0. */
  placement?: number | null;
  analyticsName?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  onPress?: () => void;
};

/** A picture of the marketing team's that leads somewhere. */
export function Banner({
  type,
  destination = '',
  image,
  localImage,
  displayInCountry = 'US',
  profileCountryCode,
  height,
  placement = null,
  analyticsName,
  slug,
  accessibilityLabel,
  accessibilityHint,
  onPress,
  navigateWithin,
  checkFlow,
}: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const width = useFrameWidth() - Spacing.FORTY;
  const [isLoaded, setIsLoaded] = useState<boolean>();
  useLoadTracker('banner_image_loaded', isLoaded, [{ name: 'slug_id', value: slug }]);
  if (!profileCountryCode || !displayInCountry.includes(profileCountryCode)) return null;

  const press = () => {
    onPress?.();
    GAEventCatalog.CMSContent.BannerPressed(
      analyticsName,
      destination,
      placement === null ? null : placement + 1,
    );
    if (type === BannerType.VirtualCard) checkFlow?.(destination);
    // The system would only hand the link back to the app, and a browser doesn't know its scheme.
    else if (destination.startsWith('vrpl')) dispatch(setDeepLinkUrl(destination));
    else if (/^https?:/.test(destination)) openSite(navigation, { website: destination });
    else navigateWithin?.(destination);
  };

  return (
    <Pressable
      testID="bannerContentType"
      accessibilityRole={type === BannerType.Link ? 'link' : 'button'}
      accessibilityLabel={accessibilityLabel || analyticsName}
      accessibilityHint={accessibilityHint}
      onPress={press}
      style={[styles.frame, { width, height: width / getBannerHeight(height) }]}
    >
      <Image
        source={image ? cmsImageUrl(image) : localImage}
        accessibilityLabel=""
        contentFit="cover"
        onLoadStart={() => setIsLoaded(false)}
        onLoad={() => setIsLoaded(true)}
        style={styles.picture}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', marginVertical: Spacing.EIGTH, borderRadius: 15, backgroundColor: '#FAF6E8' },
  picture: { flex: 1, borderRadius: 13 },
});
