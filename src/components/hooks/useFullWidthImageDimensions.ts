import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** The size at which a picture fills that width. The height is 0 until the picture's own size is known. */
export function useFullWidthImageDimensions(uri: string | undefined, width: number) {
  const [ratio, setRatio] = useState(0);
  useEffect(() => {
    let isCurrent = true;
    const measured = (ownWidth: number, ownHeight: number) => {
      if (isCurrent && ownWidth > 0) setRatio(ownHeight / ownWidth);
    };
    // A picture that doesn't come keeps the height that it has.
    if (uri) Image.getSize(uri, measured, () => undefined);
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return { width, height: width * ratio };
}
