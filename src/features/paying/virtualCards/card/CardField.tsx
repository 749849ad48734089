import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import type { ColorVariant } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  title: string;
  /** Of the card's width and height. */
  left: DimensionValue;
  top: DimensionValue;
  color: ColorVariant;
  children: ReactNode;
};

/** A titled field at its place on a card. */
export function CardField({ title, left, top, color, children }: Props) {
  return (
    <View style={[styles.field, { left, top }]}>
      <VorplaTextV2 dynamicType="Caption2" color={color} allowFontScaling={false}>
        {title}
      </VorplaTextV2>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ field: { position: 'absolute' } });
