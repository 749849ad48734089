/*
 * Draws a small outlined button with a camera icon that hands each press to its host; scanning and
 * filling in the result are up to the host.
 */
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { AddAPhotoIcon } from '@/components/icons/AddAPhotoIcon';

/** The camera reads the card, so that nobody has to type it. */
export function ScanCardButton({ onPress }: { onPress: () => void }) {
  return (
    <VorplaButtonsV2
      buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
      buttonSize="small"
      title={i18n.t('scanCardView.title')}
      customLeftIcon={<AddAPhotoIcon width={14} height={14} />}
      onPress={onPress}
      containerStyle={styles.button}
      testID="scan-card-button"
    />
  );
}

/**
 * In a tight row the button keeps its width and its neighbours give way.
 */
const styles = StyleSheet.create({ button: { flexShrink: 0 } });
