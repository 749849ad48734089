/*
 * Wraps a `Chip` in a pressable button whose look and chosen mark both follow `isChosen`; it keeps
 * no state, so a press changes nothing until the parent passes a new value.
 */
import { Pressable, StyleSheet } from 'react-native';
import { markChosen } from '@/platform/chosen';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';

type Props = { name: string; isChosen: boolean; onPress: () => void };

export function ChoicePill({ name, isChosen, onPress }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      {...markChosen('button', isChosen)}
      onPress={onPress}
      style={styles.target}
    >
      <Chip
        content={name}
        chipTextSize="large"
        textTransform="none"
        chipType={isChosen ? CHIP_TYPE.FILTER_LABEL_PRIMARY : CHIP_TYPE.FILTER_LABEL_SECONDARY}
      />
    </Pressable>
  );
}

/**
 * Keeps the pressable at least 44 high even when the chip is lower.
 */
const styles = StyleSheet.create({ target: { minHeight: 44, justifyContent: 'center' } });
