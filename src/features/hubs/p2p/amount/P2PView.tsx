/*
 * Holds the typed keys and the last error, and shows the amount above the keypad. Key presses go
 * through pressKey and both submit buttons through amountError, so the rules for an amount stay in
 * the helpers.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useP2PNavigation } from '../useP2PNavigation';
import { amountError, type AmountKeys, amountToCurrency, pressKey } from './amountHelpers';
import { KeypadContainer } from './KeypadContainer';

const WELCOME_AFTER_MS = 400;

/** The amount to send or to ask for. */
export function P2PView() {
  const navigation = useP2PNavigation();
  const [keys, setKeys] = useState<AmountKeys>([]);
  const [error, setError] = useState<TextKey>();

  // Opens the welcome pages shortly after mounting. This screen stays mounted beneath them, so
  // coming back doesn't start the timer again; unmounting sooner cancels it.
  useEffect(() => {
    const timer = setTimeout(() => navigation.navigate('WelcomePage'), WELCOME_AFTER_MS);
    return () => clearTimeout(timer);
  }, [navigation]);

  // An error stays until the next submit, since key presses don't touch it. A valid amount sets
  // undefined, which clears the old message before moving on.
  function submit() {
    const found = amountError(keys);
    setError(found);
    if (!found) navigation.navigate('ConfirmSSNPage');
  }

  return (
    <StyledSafeArea backgroundColor={theme.colors.backgroundSecondary}>
      <View style={styles.top}>
        <VorplaTextV2 color="primary" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
          {amountToCurrency(keys)}
        </VorplaTextV2>
      </View>
      <KeypadContainer
        onPress={(key) => setKeys((typed) => pressKey(typed, key))}
        onSend={submit}
        onRequest={submit}
        errorMessage={error ? i18n.t(error) : ''}
      />
    </StyledSafeArea>
  );
}

const styles = StyleSheet.create({
  top: { flex: 2, justifyContent: 'flex-end', alignItems: 'center', paddingBottom: Spacing.EIGTH },
  amount: { fontSize: 72, lineHeight: 84 },
});
