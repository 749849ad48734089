import { Pressable, StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import {
  cardStyles,
  ClaimButton,
  ClaimRoom,
  SavingsSubtexts,
  SavingsText,
  StatusLine,
  type OfferCardProps,
} from './cardParts';
import { OfferExpirationChip } from './OfferExpirationChip';
import { OfferLogo } from './OfferLogo';

type Props = OfferCardProps & {
  /** When the claim runs out. */
  expirationChipText?: string;
  showChevron?: boolean;
};

/** An offer as a row. */
export function SmallOfferCard({
  title,
  logoUrl,
  openCloseStatus,
  distance,
  address,
  savingsText,
  savingsSubtext1,
  savingsSubtext2,
  chipText,
  expirationChipText,
  category,
  showCTA,
  showChevron,
  containerStyle,
  savingsStyle,
  onPress,
  onPressCTAClaim,
}: Props) {
  return (
    <View style={[cardStyles.frame, containerStyle]}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && cardStyles.pressed]}
      >
        <OfferLogo logoUrl={logoUrl} category={category} size={48} />
        <View style={styles.texts}>
          {title ? (
            <VorplaTextV2 dynamicType="Body" fontWeight="bold" numberOfLines={2}>
              {title}
            </VorplaTextV2>
          ) : null}
          <StatusLine status={openCloseStatus} distance={distance} />
          {address ? (
            <VorplaTextV2 dynamicType="Caption1" color="info" numberOfLines={1}>
              {address}
            </VorplaTextV2>
          ) : null}
          {chipText ? (
            <Chip
              content={chipText}
              chipType={CHIP_TYPE.CHIP_LABEL_GREEN}
              chipTextSize="xSmall"
              textTransform="none"
              style={styles.chip}
            />
          ) : null}
          {expirationChipText ? <OfferExpirationChip expiresAt={expirationChipText} /> : null}
        </View>
        <View style={[styles.savings, savingsStyle]}>
          <SavingsText text={savingsText ?? ''} dynamicType="Title3" />
          <SavingsSubtexts first={savingsSubtext1} second={savingsSubtext2} />
          {showCTA ? <ClaimRoom /> : null}
        </View>
        {showChevron ? <MaterialIcon name="chevron-right" size={24} color={theme.colors.action} /> : null}
      </Pressable>
      {showCTA ? <ClaimButton title={title} onPress={onPressCTAClaim} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, padding: Spacing.EIGTH },
  texts: { flex: 1, gap: Spacing.TWO },
  chip: { alignSelf: 'flex-start' },
  savings: { alignItems: 'flex-end', gap: Spacing.TWO },
});
