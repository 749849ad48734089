/*
 * Draws a tinted row with a card picture and hands its press to the caller. It neither logs nor
 * opens anything itself: the search page does both in its handler. The title's wording depends on
 * `ConfigMap.isUserCA()`.
 */
import { StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER } from '@/components/page/frame';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaVirtualCardImage } from '@/features/paying/virtualCards/card/VorplaVirtualCardImage';

/** For a card that is tied to no store. */
export function CreateSingleUseCardBanner({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.banner}>
      <Row
        left={<VorplaVirtualCardImage isSingleUseCardLogo style={styles.card} />}
        title={i18n.t(ConfigMap.isUserCA() ? 'vcScreenSearch.bannerTextCA' : 'vcScreenSearch.bannerText')}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * The card picture's box is 63 by 42, three to two, so scale both sides together to keep its
 * shape.
 */
const styles = StyleSheet.create({
  banner: {
    marginHorizontal: GUTTER,
    marginVertical: Spacing.EIGTH,
    paddingHorizontal: 12,
    paddingVertical: Spacing.FOUR,
    borderRadius: 10,
    backgroundColor: theme.colors.actionLightBackground,
  },
  card: { width: 63, height: 42, borderRadius: 6, backgroundColor: theme.colors.lilacDarkHightlight },
});
