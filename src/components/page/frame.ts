import { createContext } from 'react';
import { useWindowDimensions } from 'react-native';

/** The app's greatest width: in a larger window it stands in the middle. */
export const FRAME_WIDTH = 480;

/** Between the frame's edge and what a page or sheet shows. */
export const GUTTER = 16;

/** The width to lay things out by: the window's, but no more than the frame's. */
export const useFrameWidth = () => Math.min(useWindowDimensions().width, FRAME_WIDTH);

/** Where the frame begins in the window: for what is placed by a measured position. */
export const useFrameLeft = () => Math.max(0, (useWindowDimensions().width - FRAME_WIDTH) / 2);

/** Keeps what is drawn outside the frame, in a modal or over all screens, as wide as the app. */
export const framed = { width: '100%', maxWidth: FRAME_WIDTH, alignSelf: 'center' } as const;

/** True within a page or sheet, where a card reaches from gutter to gutter. */
export const InPageContext = createContext(false);
