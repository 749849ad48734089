import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { captureException } from './crashReporting';

export type BarcodeFormat = 'CODE128' | 'PDF417' | 'QR';

/** Scanners find a code by the empty space around it, counted in its thinnest bars. */
const symbologies: Record<BarcodeFormat, { bcid: string; paddingwidth: number; paddingheight?: number }> = {
  CODE128: { bcid: 'code128', paddingwidth: 10 },
  PDF417: { bcid: 'pdf417', paddingwidth: 2, paddingheight: 2 },
  QR: { bcid: 'qrcode', paddingwidth: 4, paddingheight: 4 },
};

type BarcodeProps = {
  value: string;
  format: BarcodeFormat;
  background: string;
  foregroundColor: string;
  style?: StyleProp<ViewStyle>;
};

/** Draws nothing when the value doesn't fit the format. */
export function Barcode({ value, format, background, foregroundColor, style }: BarcodeProps) {
  const [drawing, setDrawing] = useState<{ value: string; format: BarcodeFormat; xml: string }>();

  useEffect(() => {
    let isGone = false;
    if (value) {
      // The encoder is large: it comes with the first barcode.
      import('bwip-js/generic')
        .then(({ toSVG }) => toSVG({ ...symbologies[format], text: value, barcolor: '000000' }))
        .then((xml) => !isGone && setDrawing({ value, format, xml }))
        // Its messages quote the value, which may be a card's number.
        .catch(() => captureException(new Error(`A value doesn't fit into a ${format} barcode`)));
    }
    return () => {
      isGone = true;
    };
  }, [value, format]);

  const isCurrent = drawing?.value === value && drawing.format === format;
  return (
    <View style={[{ backgroundColor: background }, style]} role="img">
      {isCurrent && (
        <SvgXml
          xml={drawing.xml.replaceAll('#000000', foregroundColor)}
          width="100%"
          height="100%"
          // Bars may be stretched to fill their box, squares may not.
          preserveAspectRatio={format === 'CODE128' ? 'none' : 'xMidYMid meet'}
        />
      )}
    </View>
  );
}
