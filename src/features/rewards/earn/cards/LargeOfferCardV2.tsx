import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { cardStyles, SavingsChip, SavingsText, StatusText, type OfferCardProps } from './cardParts';
import { HubView } from './HubView';

type Props = Pick<
  OfferCardProps,
  | 'title'
  | 'logoUrl'
  | 'openCloseStatus'
  | 'distance'
  | 'savingsText'
  | 'chipText'
  | 'category'
  | 'containerStyle'
  | 'onPress'
> & { uuid: string; hubViewUrl?: string; hubviewImageWidth?: number };

/** The large card without a frame. */
export const LargeOfferCardV2 = memo(function LargeOfferCardV2(props: Props) {
  const { title, openCloseStatus, distance, savingsText, chipText, containerStyle, onPress } = props;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, containerStyle, pressed && cardStyles.pressed]}
    >
      <HubView {...props} width={props.hubviewImageWidth} isRound />
      <View style={styles.line}>
        <VorplaTextV2 dynamicType="Body" fontWeight="bold" numberOfLines={1} style={styles.title}>
          {title}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {distance ? `${distance}${openCloseStatus ? ' • ' : ''}` : ''}
          {openCloseStatus ? <StatusText status={openCloseStatus} /> : null}
        </VorplaTextV2>
      </View>
      {savingsText ? <SavingsText text={savingsText} dynamicType="Title3" /> : null}
      {chipText ? (
        <SavingsChip icon="arrow-up" text={chipText} dynamicType="Caption1" style={styles.chip} />
      ) : null}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: { gap: Spacing.FOUR },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, paddingTop: Spacing.SIXTEEN },
  title: { flexShrink: 1 },
  chip: { alignSelf: 'flex-start' },
});
