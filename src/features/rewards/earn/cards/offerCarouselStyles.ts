import { StyleSheet } from 'react-native';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { OfferCardWidths } from '../model/earnConstants';

/** What offer cards take in a row that scrolls sideways. */
export const offerCarouselStyles = StyleSheet.create({
  smallOfferCardInCarousel: { maxWidth: OfferCardWidths.GAS, marginRight: Spacing.EIGTH, marginLeft: 0 },
  largeOfferCardInCarousel: { maxWidth: OfferCardWidths.OTHER, marginRight: Spacing.EIGTH, marginLeft: 0 },
  firstCardInCarousel: { marginLeft: GUTTER },
  lastCardInCarousel: { marginRight: GUTTER },
  carouselContainer: { marginBottom: Spacing.SIXTEEN },
});
