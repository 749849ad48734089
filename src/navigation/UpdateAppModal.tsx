import { ScrollView, StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { canOpenURL, openURL } from '@/platform/linking';
import { i18n } from '@/core/i18n/i18n';
import { PlatformIsIOS } from '@/core/utils/general';
import { getStoreUrl } from '@/core/utils/storeListing';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { UpdateModal } from '@/components/illustrations/UpdateModal';
import { ModalHost } from '@/components/modals/ModalHost';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

async function openStore(): Promise<void> {
  const url = getStoreUrl();
  if (await canOpenURL(url)) await openURL(url);
}

/** Covers an app that is too old to be used. There is no way past it but the update. */
export function UpdateAppModal({ isVisible }: { isVisible: boolean }) {
  const { colors } = useAppTheme();
  return (
    <ModalHost
      isVisible={isVisible}
      position="center"
      testID="force-update-modal"
      accessibilityLabel={i18n.t('updateApp')}
    >
      <View fsClass="fs-unmask" style={[styles.card, { backgroundColor: colors.card }]}>
        <ScrollView contentContainerStyle={styles.message}>
          <UpdateModal width={220} height={180} />
          <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.title}>
            {i18n.t('updateApp')}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Body">{i18n.t('updateAppExplanation')}</VorplaTextV2>
        </ScrollView>
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t(PlatformIsIOS ? 'appStoreButton' : 'playStoreButton')}
          onPress={() => openStore().catch(captureException)}
          containerStyle={styles.button}
        />
      </View>
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 340,
    maxWidth: '92%',
    flexShrink: 1,
    alignSelf: 'center',
    gap: Spacing.SIXTEEN,
    padding: Spacing.TWENTYFOUR,
    borderRadius: 24,
  },
  message: { alignItems: 'center', gap: Spacing.SIXTEEN },
  title: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
