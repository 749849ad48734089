/*
 * Draws a product's picture or video and times how long each takes to load. ProductVideo mounts
 * the video at once but keeps it transparent over a ProductImage, then drops the image when the
 * player reports that it is ready. Picture and video each hold their own trace from useLoadTiming,
 * under different names.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { startTrace, type Trace } from '@/platform/performance';
import { Video } from '@/platform/video';
import { theme } from '@/components/styles/theme';
import type { MarketPlaceProduct } from '../model/productTypes';

const TRACE_TEXT_LENGTH = 99;

/** Times the first load, without drawing anything anew for it. */
export function useLoadTiming(name: string, attributes: Record<string, string | undefined>) {
  // Kept in a ref, not in state, so that starting the trace causes no render and the trace
  // outlasts later ones.
  const trace = useRef<Trace>(undefined);
  return {
    start() {
      // Only the first start creates a trace; later ones keep it, along with the attributes it was
      // given. An undefined attribute becomes an empty string, and a title of 140 characters is
      // cut to its first 99.
      trace.current ??= startTrace(
        name,
        Object.entries(attributes).map(([key, value = '']) => ({
          name: key,
          value: value.slice(0, TRACE_TEXT_LENGTH),
        })),
      );
    },
    // Does nothing if no load has started.
    stop: () => trace.current?.stop(),
  };
}

const attributesOf = (product: MarketPlaceProduct) => ({
  product_title: product.title,
  merchant_uuid: product.product_stores[0]?.merchant_uuid,
});

type Props = { product: MarketPlaceProduct; imageSize: number };

/** The product's name always stands beside it. */
export function ProductImage({ product, imageSize }: Props) {
  const timing = useLoadTiming('product_badge_image_loaded', attributesOf(product));
  return (
    <Image
      source={product.image_url || undefined}
      accessibilityLabel=""
      contentFit="contain"
      onLoadStart={timing.start}
      onLoadEnd={timing.stop}
      style={[styles.picture, { width: imageSize, height: imageSize }]}
    />
  );
}

/** The picture holds its place until it plays, and for good if it can't. */
export function ProductVideo({
  product,
  imageSize,
  pauseProductVideo,
}: Props & { pauseProductVideo?: boolean }) {
  const [isShown, setShown] = useState(false);
  const timing = useLoadTiming('product_badge_video_loaded', attributesOf(product));
  // Handed to both onLoad and onReadyForDisplay, so it may run twice; whichever comes first
  // uncovers the video.
  const show = () => {
    timing.stop();
    setShown(true);
  };
  return (
    <View style={{ width: imageSize, height: imageSize }}>
      {!isShown && <ProductImage product={product} imageSize={imageSize} />}
      <Video
        source={{ uri: product.video_url ?? '' }}
        loop
        muted
        paused={pauseProductVideo}
        onLoadStart={timing.start}
        onLoad={show}
        onReadyForDisplay={show}
        onError={() => setShown(false)}
        style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}
      />
    </View>
  );
}

/**
 * Opacity rather than unmounting: the video has to stay mounted to load and report that it is
 * ready.
 */
const styles = StyleSheet.create({
  picture: { backgroundColor: theme.colors.actionLightBackground },
  hidden: { opacity: 0 },
});
