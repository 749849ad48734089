import { Pressable, StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import {
  cardStyles,
  ClaimButton,
  ClaimRoom,
  SavingsChip,
  SavingsSubtexts,
  SavingsText,
  StatusLine,
  type OfferCardProps,
} from './cardParts';
import { HubView } from './HubView';

type Props = OfferCardProps & {
  uuid: string;
  hubViewUrl?: string;
  description?: string;
  hubviewImageWidth?: number;
};

/** An offer under the picture of its place. */
export function LargeOfferCard({
  title,
  uuid,
  logoUrl,
  hubViewUrl,
  openCloseStatus,
  distance,
  description,
  address,
  savingsText,
  savingsSubtext1,
  savingsSubtext2,
  chipText,
  category,
  showCTA,
  containerStyle,
  savingsStyle,
  hubviewImageWidth,
  onPress,
  onPressCTAClaim,
}: Props) {
  return (
    <View style={[cardStyles.frame, containerStyle]}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => pressed && cardStyles.pressed}
      >
        <HubView
          uuid={uuid}
          title={title}
          logoUrl={logoUrl}
          hubViewUrl={hubViewUrl}
          category={category}
          width={hubviewImageWidth}
        />
        {chipText ? (
          <SavingsChip icon="tag-outline" text={chipText} dynamicType="Caption2" style={styles.chip} />
        ) : null}
        <View style={styles.row}>
          <View style={styles.texts}>
            {title ? (
              <VorplaTextV2 dynamicType="Body" fontWeight="bold" numberOfLines={1}>
                {title}
              </VorplaTextV2>
            ) : null}
            <SmallLine text={description} />
            <StatusLine status={openCloseStatus} distance={distance} />
            <SmallLine text={address} />
          </View>
          <View style={[styles.savings, savingsStyle]}>
            {savingsText ? <SavingsText text={savingsText} dynamicType="Title3" /> : null}
            <SavingsSubtexts first={savingsSubtext1} second={savingsSubtext2} />
            {showCTA ? <ClaimRoom /> : null}
          </View>
        </View>
      </Pressable>
      {showCTA ? <ClaimButton title={title} onPress={onPressCTAClaim} /> : null}
    </View>
  );
}

const SmallLine = ({ text }: { text?: string }) =>
  text ? (
    <VorplaTextV2 dynamicType="Caption1" color="info" numberOfLines={1}>
      {text}
    </VorplaTextV2>
  ) : null;

const styles = StyleSheet.create({
  chip: { position: 'absolute', top: Spacing.EIGTH, left: Spacing.EIGTH },
  row: {
    flexDirection: 'row',
    gap: Spacing.EIGTH,
    paddingTop: Spacing.SIXTEEN + Spacing.FOUR,
    paddingBottom: Spacing.EIGTH,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
  },
  texts: { flex: 1, gap: Spacing.TWO },
  savings: { alignItems: 'flex-end', gap: Spacing.TWO },
});
