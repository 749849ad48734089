import { useEffect, useEffectEvent, useState } from 'react';
import { View, StyleSheet } from 'react-native';
import { Image } from '@/platform/webImage';
import { Barcode, type BarcodeFormat } from '@/platform/barcode';
import { captureException } from '@/platform/crashReporting';
import { getImageSize } from '@/platform/images';
import { i18n } from '@/core/i18n/i18n';
import { useFrameWidth } from '@/components/page/frame';
import { theme } from '@/components/styles/theme';
import type { GiftCard } from '../model/types';

const formats: Record<string, { format: BarcodeFormat; ratio: number } | undefined> = {
  CA128: { format: 'CODE128', ratio: 5 },
  PDF417: { format: 'PDF417', ratio: 6 },
  QRCODE: { format: 'QR', ratio: 1 },
};

type PictureProps = { url: string; width: number; onFail: () => void };

/** Takes no room until its size is known. */
function BarCodePicture({ url, width, onFail }: PictureProps) {
  const [ratio, setRatio] = useState(0);
  const fail = useEffectEvent(() => {
    // The failure would quote the address, which is as good as the card.
    captureException(new Error('A gift card’s barcode didn’t load'));
    onFail();
  });
  useEffect(() => {
    getImageSize(url).then((size) => setRatio(size.height / size.width), fail);
  }, [url]);
  return (
    <Image source={url} accessibilityLabel="" cachePolicy="memory" style={{ width, height: width * ratio }} />
  );
}

export function BarCode({ giftCard }: { giftCard: GiftCard }) {
  const frameWidth = useFrameWidth();
  const [failedUrl, setFailedUrl] = useState<string>();
  const { bar_code_url: url, bar_code_value: value, bar_code_sub_type: type = '' } = giftCard;
  const look = formats[type];
  // Bars that are too thin don't scan: on a narrow phone they take all the room there is.
  const barsWidth = Math.max(frameWidth - 144, 246);
  const width = look?.format === 'QR' ? Math.min(frameWidth / 2, 300) : barsWidth;
  // Somebody stands at a till: without the provider's picture the code is drawn, if it is known.
  const drawing =
    url && url !== failedUrl ? (
      <BarCodePicture key={url} url={url} width={barsWidth} onFail={() => setFailedUrl(url)} />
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
