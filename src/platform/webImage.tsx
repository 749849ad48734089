import { type ReactNode, useEffect, useState } from 'react';
import { Image as PlainImage, type ImageProps } from 'expo-image';
import { onConnectionChange } from './network';

export type { ImageProps, ImageSource } from 'expo-image';

type Props = ImageProps & {
  /** In place of a picture that failed. */
  standIn?: ReactNode;
};

/** A picture that failed for want of a line comes once that is back: `tries` is its key, and `fail` hears its errors. */
export function useTries() {
  const [tries, setTries] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (!hasFailed) return undefined;
    return onConnectionChange(({ isConnected }) => {
      if (!isConnected) return;
      setFailed(false);
      setTries((before) => before + 1);
    });
  }, [hasFailed]);
  return { tries, hasFailed, fail: () => setFailed(true) };
}

/** A picture from the web. */
export function Image({ standIn, onError, ...props }: Props) {
  const { tries, hasFailed, fail } = useTries();
  if (hasFailed && standIn) return standIn;
  return (
    <PlainImage
      key={tries}
      {...props}
      onError={(event) => {
        fail();
        onError?.(event);
      }}
    />
  );
}
