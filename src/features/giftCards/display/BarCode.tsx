/*
 * Shows a gift card's barcode, either as a ready picture from an address or drawn on the phone
 * from its value. The picture wins when the card has both. A card with neither, or with a value of
 * a type that `formats` doesn't know, shows nothing.
 */
import { useState, useEffect } from 'react';
import { View, StyleSheet } from 'react-native';
import { Image } from 'expo-image';
import { Barcode, type BarcodeFormat } from '@/platform/barcode';
import { captureException } from '@/platform/crashReporting';
import { getImageSize } from '@/platform/images';
import { i18n } from '@/core/i18n/i18n';
import { useFrameWidth } from '@/components/page/frame';
import { theme } from '@/components/styles/theme';
import type { GiftCard } from '../types';

/**
 * `ratio` is width over height: at a width of 300, CODE128 becomes 60 high and a QR code 300.
 */
const formats: Record<string, { format: BarcodeFormat; ratio: number } | undefined> = {
  CA128: { format: 'CODE128', ratio: 5 },
  PDF417: { format: 'PDF417', ratio: 6 },
  QRCODE: { format: 'QR', ratio: 1 },
};

/** Takes no room until its size is known. */
function BarCodePicture({ url, width }: { url: string; width: number }) {
  // Height over width, the reverse of `ratio` in `formats`: a picture of 600 by 150 gives 0.25. It
  // stays 0 if the size can't be read.
  const [ratio, setRatio] = useState(0);
  useEffect(() => {
    getImageSize(url).then(
      (size) => setRatio(size.height / size.width),
      // The failure would quote the address, which is as good as the card.
      () => captureException(new Error('A gift card’s barcode didn’t load')),
    );
  }, [url]);
  // Cached in memory only, so the picture of the code isn't written to the disk cache.
  return (
    <Image source={url} accessibilityLabel="" cachePolicy="memory" style={{ width, height: width * ratio }} />
  );
}

export function BarCode({ giftCard }: { giftCard: GiftCard }) {
  const frameWidth = useFrameWidth();
  const { bar_code_url: url, bar_code_value: value, bar_code_sub_type: type = '' } = giftCard;
  const look = formats[type];
  // Bars that are too thin don't scan: on a narrow phone they take all the room there is.
  const barsWidth = Math.max(frameWidth - 144, 246);
  // A frame of 360 gives bars of 246, the minimum, and one of 430 gives 286. A QR code takes half
  // the frame, so 180 and 215, and stops growing at 300.
  const width = look?.format === 'QR' ? Math.min(frameWidth / 2, 300) : barsWidth;
  // The key makes a new address start a new picture. Otherwise it would keep the proportions of
  // the one before until its own size is known.
  const drawing = url ? (
    <BarCodePicture key={url} url={url} width={barsWidth} />
  ) : (
    !!value &&
    look && (
      <Barcode
        value={value}
        format={look.format}
        background={theme.colors.backgroundSecondary}
        foregroundColor={theme.colors.texts.main}
        style={{ width, height: width / look.ratio }}
      />
    )
  );
  if (!drawing) return null;
  // Screen readers meet one image with a label, as the drawing inside is hidden from them. The
  // `fsClass` keeps the code out of session recordings.
  return (
    <View
      accessible
      role="img"
      aria-label={i18n.t('viewGC.barcode')}
      fsClass="fs-exclude"
      nativeID="__FS_NATIVEID"
      style={styles.middle}
    >
      <View aria-hidden>{drawing}</View>
    </View>
  );
}

const styles = StyleSheet.create({ middle: { alignSelf: 'center' } });
