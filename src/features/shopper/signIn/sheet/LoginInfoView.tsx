/*
 * Draws the first view of the sign-in sheet: wordmark, title, subtitle and one button. The texts
 * go by the place that opened the sheet and by whether the shopper already has a simple account.
 * Where the button leads is up to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { VorplaWordmark } from '@/components/logos/VorplaWordmark';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsSimpleAccount } from '@/core/store/shopperSelectors';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';

import { StepButton } from '../common/StepButton';

type LoginInfoViewProps = { onContinue: () => void; isFrom: LoginWithBottomSheetFrom };

const BASE = 'loginWithBottomsheet.loginInfoView';
/**
 * A place in this list needs a title and a subtitle under its own key. The casts to TextKey keep
 * the compiler from noticing a missing one, so add the texts together with the entry.
 */
const withOwnTexts: LoginWithBottomSheetFrom[] = [
  LoginWithBottomSheetFrom.VORPLA_SPEND,
  LoginWithBottomSheetFrom.VORPLA_UP,
  LoginWithBottomSheetFrom.VORPLA_BALANCE,
  LoginWithBottomSheetFrom.PROFILE,
  LoginWithBottomSheetFrom.EARN_TAB,
];

/** Says what an account is good for, where the shopper wanted to go. */
export function LoginInfoView({ onContinue, isFrom }: LoginInfoViewProps) {
  // Changes the title only; the subtitle still goes by the place.
  const isSimpleSignupUser = useAppSelector(selectIsSimpleAccount);
  // For a listed place with the value 'x' the title's key is
  // loginWithBottomsheet.loginInfoView.x.title; for others it is
  // loginWithBottomsheet.loginInfoView.title.
  const group = withOwnTexts.includes(isFrom) ? `${BASE}.${isFrom}` : BASE;
  return (
    <View style={styles.column}>
      <View style={styles.logo}>
        <VorplaWordmark width={128} height={40} />
      </View>
      <VorplaTextV2 dynamicType="Title2" fontWeight="bold" accessibilityRole="header" style={styles.title}>
        {i18n.t(isSimpleSignupUser ? `${BASE}.completeProfile` : (`${group}.title` as TextKey))}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.subtitle}>
        {i18n.t(`${group}.subtitle` as TextKey)}
      </VorplaTextV2>
      <StepButton title={i18n.t(`${BASE}.buttonTitle`)} onPress={onContinue} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: Spacing.SIXTEEN },
  logo: { marginBottom: Spacing.SIXTEEN + Spacing.FOUR },
  title: { textAlign: 'center', marginBottom: Spacing.EIGTH + Spacing.FOUR },
  subtitle: { textAlign: 'center', marginBottom: Spacing.THIRTYTWO },
});
