/*
 * Explains with a title and a subtitle how to turn on Face ID, and offers one button that leads to
 * the app's settings. It holds no state and doesn't look at the permission itself, so whoever
 * shows it decides when it is needed and when it goes away.
 */
import { StyleSheet, View } from 'react-native';
import { openAppSettings } from '@/platform/permissions';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The phone doesn't ask for the permission again: its settings have it. */
export function TurnOnFaceIDView() {
  return (
    <StyledSafeArea edges={['left', 'right']}>
      <View style={styles.content}>
        <VorplaTextV2 role="heading" style={[styles.text, styles.title]}>
          {i18n.t('turnOnFaceIDView.title')}
        </VorplaTextV2>
        <VorplaTextV2 style={[styles.text, styles.subtitle]}>
          {i18n.t('turnOnFaceIDView.subTitle')}
        </VorplaTextV2>
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t('turnOnFaceIDView.button')}
          onPress={openAppSettings}
        />
      </View>
    </StyledSafeArea>
  );
}

/**
 * The text style centres both texts and is shared; title and subtitle add only their size and the
 * space below, so a change to the alignment belongs in text.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.TWENTYFOUR, paddingTop: Spacing.TWENTYFOUR },
  text: { textAlign: 'center' },
  title: { fontSize: 17, fontWeight: '500', marginBottom: Spacing.EIGTH },
  subtitle: { fontSize: 16, marginBottom: Spacing.FORTY },
});
