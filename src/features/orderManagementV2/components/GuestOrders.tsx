/*
 * Shows a text, a picture and a button that opens the sign-in sheet over the orders tab. Whether
 * the sheet is open is the only state, and it is kept here: the button sets it and the sheet's
 * `onClose` clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { EmptyOrders } from '@/components/illustrations/EmptyOrders';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { LoginWithBottomSheetFrom } from '@/features/auth/steps';
import { SignInSheet } from '@/features/menu/components/SignInSheet';

/** In place of the list for somebody who hasn't signed in. */
export function GuestOrders() {
  // The sheet is mounted only while this is true, so closing it discards its state and the next
  // opening starts afresh. `from` tells the sheet that it was opened from the orders.
  const [isSignInOpen, setIsSignInOpen] = useState(false);
  return (
    <View style={styles.block}>
      <VorplaTextV2 dynamicType="Callout" style={styles.text}>
        {i18n.t('ordersList.guest')}
      </VorplaTextV2>
      <EmptyOrders width={211} height={180} />
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('accountPage.signInBanner.button')}
        onPress={() => setIsSignInOpen(true)}
        containerStyle={styles.button}
      />
      {isSignInOpen ? (
        <SignInSheet from={LoginWithBottomSheetFrom.ORDERS} onClose={() => setIsSignInOpen(false)} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacing.SIXTEEN, padding: Spacing.TWENTYFOUR },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
