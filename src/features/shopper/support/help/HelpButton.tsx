/*
 * Draws an icon button with a translated label for screen readers and leaves the press to its
 * caller.
 */
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { theme } from '@/components/styles/theme';

/** The question mark at the right end of a header. */
export function HelpButton({ onPress }: { onPress: () => void }) {
  return (
    <BaseButton
      type="icon"
      icon="help-outline"
      iconSize={24}
      color={theme.colors.primary}
      accessibilityLabel={i18n.t('help')}
      onPress={onPress}
      style={styles.target}
    />
  );
}

/**
 * The icon measures 24, but the area to touch is at least 44 each way, with the icon at its right
 * edge.
 */
const styles = StyleSheet.create({ target: { minWidth: 44, minHeight: 44, alignItems: 'flex-end' } });
