/*
 * Draws the content held for a slug as rows of banners and carousels or, for the premium modals,
 * as plain pictures. Gaining focus dispatches a request, and the answer comes back through the
 * store, so content already held is on screen while a new answer is under way. What the host gives
 * is passed down to the banners, and each of them decides whether it suits the profile's country
 * and where a press leads.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { Image } from '@/platform/webImage';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { currentLocale } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { TileRow } from '@/components/tiles/TileRow';
import { Banner, type BannerHost } from './Banner';
import { CmsContentSlugType, ContentfulContentType } from './cmsConstants';
import { getCMSContent } from '../model/cms/cmsContentActions';
import { selectCmsSection } from '../model/cms/cmsContentSelectors';
import { cmsImageUrl } from './cmsHelpers';
import type { CmsImage, CmsItem } from '../model/cms/cmsTypes';

type Props = BannerHost & {
  slug: string;
  /** A carousel is one row. */
  maximumRows?: number;
  /** Not called for the slides of a carousel. */
  onPress?: () => void;
  /** Called once, also if there is nothing to show. */
  onRender?: () => void;
};

/**
 * For these slugs only the slides of the first item are drawn, as pictures that can't be pressed,
 * and maximumRows has no effect.
 */
const pictureSlugs: string[] = [
  CmsContentSlugType.VorplaPremiumModal,
  CmsContentSlugType.VorplaPremiumModalV3,
];

/** What the marketing team has put under one slug. Asked for anew whenever its screen comes to the front. */
export function CMSContentSectionView({ maximumRows, onPress, onRender, ...host }: Props) {
  // Read from host and not taken out of it, so that the slug also reaches the banners, which
  // report it with their image's loading.
  const { slug } = host;
  const dispatch = useAppDispatch();
  const mayAsk = useIsStandardUser();
  const section = useAppSelector((state) => selectCmsSection(state, slug));
  // The callback must keep its identity between renders: a new one makes useFocusEffect run again,
  // and an inline function would send a request on each render in focus.
  useFocusEffect(
    useCallback(() => {
      // A user who may not ask still sees a section that the store already holds.
      if (mayAsk) dispatch(getCMSContent(slug, currentLocale()));
    }, [dispatch, mayAsk, slug]),
  );
  // Sees the latest onRender without being a dependency, so the effect below can run on mount
  // alone.
  const reportRender = useEffectEvent(() => onRender?.());
  useEffect(() => {
    reportRender();
  }, []);

  // Must stay below the hooks, or their number would change between renders when the content
  // arrives.
  if (!section?.sectionContent) return null;
  const items = section.sectionContent;
  const keyOf = (index: number) => `${section.contentfulId ?? ''}${index}${slug}`;
  return (
    <View style={styles.section}>
      {pictureSlugs.includes(slug)
        ? slidesOf(items[0]).map(({ image }, index) => (
            <VorplaPremiumCMS key={keyOf(index)} imageDetail={image} />
          ))
        : items
            .slice(0, maximumRows)
            .map((item, index) =>
              item.contentfulContentType === ContentfulContentType.Carousel ? (
                <Carousel key={keyOf(index)} slides={item.slides} {...host} />
              ) : (
                <ItemBanner key={keyOf(index)} item={item} onPress={onPress} {...host} />
              ),
            )}
    </View>
  );
}

/**
 * An item without slides gives an empty list, so the result can be mapped without a check.
 */
const slidesOf = (item: CmsItem) => ('slides' in item && item.slides) || [];

/**
 * Draws app banners only. Another type, such as a carousel inside a carousel, gives nothing, but
 * at the top level it still uses up one of the maximumRows, since the rows are cut before types
 * are looked at.
 */
function ItemBanner({
  item,
  ...props
}: BannerHost & { item: CmsItem; placement?: number; onPress?: () => void }) {
  if (item.contentfulContentType !== ContentfulContentType.AppBanner) return null;
  // The later props win over fields of the same name in the item.
  return <Banner {...item} analyticsName={item.name} {...props} />;
}

/**
 * Takes no onPress, which keeps presses on slides from counting for the section. A slide's index
 * becomes its placement, which the banner reports from 1.
 */
export function Carousel({ slides, ...host }: BannerHost & { slides?: CmsItem[] }) {
  // The content is at least this wide, so a few slides sit in the middle of the row, while more of
  // them outgrow it and scroll.
  const width = useFrameWidth();
  if (!slides?.length) return null;
  return (
    <TileRow
      data={slides}
      renderItem={({ item, index }) => <ItemBanner item={item} placement={index} {...host} />}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      windowSize={2}
      initialNumToRender={3}
      style={{ width }}
      contentContainerStyle={[styles.slides, { minWidth: width }]}
    />
  );
}

export function VorplaPremiumCMS({ imageDetail }: { imageDetail?: CmsImage }) {
  const width = useFrameWidth();
  if (!imageDetail) return null;
  // The picture's own size sets the shape of its room: 800 by 400 gives a ratio of 2, so the
  // height is known before the picture has loaded.
  const size = imageDetail.file.details.image;
  return (
    <View style={[styles.pictureRoom, { width }]}>
      <Image
        source={cmsImageUrl(imageDetail)}
        accessibilityLabel=""
        contentFit="contain"
        style={[styles.picture, { aspectRatio: size.width / size.height }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', marginVertical: Spacing.EIGTH },
  slides: { justifyContent: 'center', gap: Spacing.EIGTH, paddingHorizontal: 20 },
  pictureRoom: { paddingHorizontal: Spacing.EIGTH },
  picture: { width: '100%', borderRadius: 13 },
});
