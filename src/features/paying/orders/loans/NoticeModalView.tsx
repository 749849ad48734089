/*
 * Shows a centred notice that can be closed by its icon, its button or the modal host itself. All
 * three ways only turn `isOpen` off; the parent hears of it later, when the host reports through
 * `onModalHide` that the modal is hidden. That order lets the notice animate out while it is still
 * mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { ModalHost } from '@/components/modals/ModalHost';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Says that Ally holds the loan and takes its payments. `callBack`: the notice has gone, and can be removed. */
export function NoticeModalView({ callBack }: { callBack: () => void }) {
  // Open from the first render, and nothing here sets it back to true. To show the notice again,
  // the parent has to mount it anew.
  const [isOpen, setIsOpen] = useState(true);
  // Leaves `callBack` alone on purpose of order: a parent that removes the notice at this point
  // would cut off the 300 ms of its closing animation.
  const close = () => setIsOpen(false);
  return (
    <ModalHost
      isVisible={isOpen}
      position="center"
      onClose={close}
      onModalHide={callBack}
      animationOutTiming={300}
      accessibilityLabel={i18n.t('allyModalTitle')}
    >
      <View style={styles.card}>
        <BaseButton
          type="icon"
          icon="cancel"
          iconSize={25}
          color={ColorsV2.darkGray}
          accessibilityLabel={i18n.t('close')}
          onPress={close}
          style={styles.icon}
        />
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.text}>
          {i18n.t('allyModalTitle')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
          {i18n.t('allyModalText')}
        </VorplaTextV2>
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t('close')}
          onPress={close}
          containerStyle={styles.button}
        />
      </View>
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    margin: Spacing.TWENTYFOUR,
    padding: Spacing.SIXTEEN,
    borderRadius: 20,
    backgroundColor: ColorsV2.white100,
  },
  icon: { alignSelf: 'flex-end' },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: Spacing.EIGTH },
});
