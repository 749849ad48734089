import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { Glyph } from '@/components/icons/Glyph';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import type { DynamicType } from '@/components/styles/typography';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type OpenCloseStatus = 'openStatus' | 'closedStatus';

/** Inputs of all offer cards. The lists have made the texts; an empty one isn't drawn. */
export type OfferCardProps = {
  title?: string;
  logoUrl?: string;
  openCloseStatus?: OpenCloseStatus;
  distance?: string;
  address?: string;
  savingsText?: string;
  /** Success colour. */
  savingsSubtext1?: string;
  /** Struck through. */
  savingsSubtext2?: string;
  chipText?: string;
  category?: string;
  /** With a button that claims the offer. */
  showCTA?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  savingsStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onPressCTAClaim?: () => void;
};

export const SavingsText = ({ text, dynamicType }: { text: string; dynamicType: DynamicType }) => (
  <View style={styles.savings}>
    <SpendTokenIcon width={16} height={16} />
    <VorplaTextV2 dynamicType={dynamicType} fontWeight="bold" color="success" numberOfLines={1}>
      {text}
    </VorplaTextV2>
  </View>
);

type ChipProps = {
  icon: ComponentProps<typeof Glyph>['name'];
  text: string;
  dynamicType: DynamicType;
  style: StyleProp<ViewStyle>;
};

export const SavingsChip = ({ icon, text, dynamicType, style }: ChipProps) => (
  <View style={[styles.chip, style]}>
    <Glyph family="MaterialCommunityIcons" name={icon} size={16} color={theme.colors.successActionDark} />
    <VorplaTextV2 dynamicType={dynamicType} fontWeight="medium" style={styles.chipText}>
      {text}
    </VorplaTextV2>
  </View>
);

export const StatusText = ({ status }: { status: OpenCloseStatus }) => (
  <VorplaTextV2 dynamicType="Caption1" color={status === 'openStatus' ? 'success' : 'error'}>
    {i18n.t(`offerCard.${status}`)}
  </VorplaTextV2>
);

export function StatusLine({ status, distance }: { status?: OpenCloseStatus; distance?: string }) {
  if (!status && !distance) return null;
  return (
    <VorplaTextV2 dynamicType="Caption1" color="info" numberOfLines={1}>
      {status ? <StatusText status={status} /> : null}
      {distance ? `${status ? ' ' : ''}• ${distance}` : ''}
    </VorplaTextV2>
  );
}

/** The price to pay, and the one on the sign. */
export function SavingsSubtexts({ first, second }: { first?: string; second?: string }) {
  if (!first && !second) return null;
  return (
    <VorplaTextV2 dynamicType="Caption1" color="success" numberOfLines={1}>
      {first}
      {second ? (
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {first ? ' ' : ''}
          <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.struck}>
            {second}
          </VorplaTextV2>
        </VorplaTextV2>
      ) : null}
    </VorplaTextV2>
  );
}

/** Lies over the card's corner and not in the card, which is a button itself. */
export const ClaimButton = ({ title, onPress }: { title?: string; onPress?: () => void }) => (
  <VorplaButtonsV2
    buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
    buttonSize="medium"
    title={i18n.t('offerCard.claim')}
    accessibilityLabel={title ? `${i18n.t('offerCard.claim')}: ${title}` : undefined}
    onPress={() => onPress?.()}
    containerStyle={styles.claim}
  />
);

/** What the claim button covers of the card. */
export const ClaimRoom = () => <View style={styles.claimRoom} />;

export const cardStyles = StyleSheet.create({
  frame: {
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  pressed: { opacity: 0.5 },
});

const CLAIM_HEIGHT = 42;

const styles = StyleSheet.create({
  savings: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.FOUR,
    borderRadius: 20,
    backgroundColor: theme.colors.lightGreenBackground,
  },
  chipText: { color: theme.colors.successActionDark },
  struck: { textDecorationLine: 'line-through' },
  claim: { position: 'absolute', right: Spacing.EIGTH, bottom: Spacing.EIGTH },
  claimRoom: { height: CLAIM_HEIGHT, width: 84 },
});
