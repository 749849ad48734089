import { type ReactNode, useEffect, useState } from 'react';
import { Image as PlainImage, type ImageProps } from 'expo-image';
import { onConnectionChange } from './network';

export type { ImageProps, ImageSource } from 'expo-image';

type Props = ImageProps & {
  /** In place of a picture that failed. */
  standIn?: ReactNode;
};

/** A picture from the web. One that failed for want of a line comes once that is back. */
export function Image({ standIn, onError, ...props }: Props) {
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
  if (hasFailed && standIn) return standIn;
  return (
    <PlainImage
      key={tries}
      {...props}
      onError={(event) => {
        setFailed(true);
        onError?.(event);
      }}
    />
  );
}
