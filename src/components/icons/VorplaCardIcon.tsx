/*
 * Draws a small card of 24 by 16 with the brand mark in its middle. The mark is drawn twice,
 * violet with weight 6.4 below white with 4.6, and all of it is clipped to the card's rounded
 * corners.
 */
import { useId } from 'react';
import { View, type ViewProps } from 'react-native';
import Svg, { ClipPath, Defs, G, Rect } from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';
import { ColorsV2 } from '../styles/colors';
import { useAppTheme } from '../styles/theme';

interface Props extends Pick<ViewProps, 'fsClass'> {
  active?: boolean;
}

/** The virtual card in the tab bar. */
export function VorplaCardIcon({ active, fsClass }: Props) {
  // React's ids can hold characters such as the colons of ":r1:"; without them "cardr1" remains,
  // which fits into url(#...). An id for each instance keeps several cards on one web page apart.
  const clip = `card${useId().replace(/\W/g, '')}`;
  const { action, disableAction } = useAppTheme().colors;
  return (
    <View fsClass={fsClass}>
      <Svg width={24} height={16} viewBox="0 0 24 16">
        <Defs>
          <ClipPath id={clip}>
            <Rect width={24} height={16} rx={2} />
          </ClipPath>
        </Defs>
        <G clipPath={`url(#${clip})`}>
          <Rect width={24} height={16} fill={active ? action : disableAction} />
          <BrandMark x={12} y={8} size={11.5} color={ColorsV2.violet100} weight={6.4} />
          <BrandMark x={12} y={8} size={11.5} color={ColorsV2.white100} weight={4.6} />
        </G>
      </Svg>
    </View>
  );
}
