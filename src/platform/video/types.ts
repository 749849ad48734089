import type { StyleProp, ViewStyle } from 'react-native';

export type VideoProps = {
  source: { uri: string };
  loop?: boolean;
  /** Browsers start only a muted video by themselves. */
  muted?: boolean;
  paused?: boolean;
  /** Fitted whole unless told to cover. */
  contentFit?: 'contain' | 'cover';
  onLoadStart?: () => void;
  onLoad?: () => void;
  /** The first frame is drawn. */
  onReadyForDisplay?: () => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
};
