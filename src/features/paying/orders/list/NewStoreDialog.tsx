/*
 * Shows a dialog in the middle of the screen that presents a store with two pictures and a button
 * to its website. Its visibility is its own state: it opens as soon as it is mounted, and the
 * caller has no say in closing it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { ModalHost } from '@/components/modals/ModalHost';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type NewStoreDialogProps = { backgroundUrl: string; logoUrl: string; website: string };

/** Presents a store that is new with us, once for each time the list is opened with one. */
export function NewStoreDialog({ backgroundUrl, logoUrl, website }: NewStoreDialogProps) {
  const { colors } = useAppTheme();
  // Nothing sets this back to true, so a closed dialog stays closed until the component is mounted
  // anew.
  const [isVisible, setIsVisible] = useState(true);
  // Sizes follow the frame. If Spacing.FORTY is 40, a frame of 360 gives a width of 160 and a
  // height of 204.8.
  const width = (useFrameWidth() - Spacing.FORTY) / 2;
  // A base for the two pictures and not the height of their box: they take 0.76 and 0.32 of it,
  // 1.08 together. For a width of 160 that is about 155.6 and 65.5, some 221 in all.
  const height = width * 1.28;
  // Visiting the store doesn't close the dialog; that happens through onClose alone, so it is
  // still there when the shopper comes back.
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={() => setIsVisible(false)}
      position="center"
      backdropOpacity={0.7}
      style={[styles.card, { backgroundColor: colors.card }]}
    >
      <VorplaTextV2 style={styles.title}>{i18n.t('Zaderavedava')}</VorplaTextV2>
      <View style={[styles.pictures, { borderColor: colors.border, shadowColor: colors.shadow }]}>
        <Image
          source={backgroundUrl}
          accessibilityLabel=""
          contentFit="cover"
          style={{ width, height: height * 0.76 }}
        />
        <Image
          source={logoUrl}
          accessibilityLabel=""
          contentFit="contain"
          style={{ width, height: height * 0.32 }}
        />
      </View>
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('newStoreDialog.visit')}
        onPress={() => openUrl(website)}
      />
      <VorplaTextV2 style={styles.foot}>{i18n.t('Zaderavedavadir')}</VorplaTextV2>
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: Spacing.SIXTEEN, padding: Spacing.TWENTYFOUR, borderRadius: 10 },
  title: { fontSize: 16, textAlign: 'center' },
  pictures: { borderWidth: 1, shadowOffset: { width: 0, height: 2 }, shadowOpacity: 0.1 },
  foot: { fontSize: 14, textAlign: 'center' },
});
