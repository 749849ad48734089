/*
 * Shows a virtual card under a title and, where allowed, a button that adds it to the phone's
 * wallet. The props common to both card faces are gathered once, then passed to either the
 * multi-use or the single-use face. The wallet button depends on the caller's flag, the card's
 * state and the platform. Nothing is stored here; copying and adding are reported through the
 * callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { phonePlatform } from '@/platform/device';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ProgramToken } from '@/features/paying/virtualCards/model/cardConstants';
import type { WalletCardState } from '@/features/paying/virtualCards/model/useWalletCardState';
import { AndroidWalletButtonV2 } from '@/features/paying/virtualCards/card/AndroidWalletButtonV2';
import { AppleWalletButtonV2 } from '@/features/paying/virtualCards/card/AppleWalletButtonV2';
import { SingleUseVirtualCard } from '@/features/paying/virtualCards/card/SingleUseVirtualCard';
import { VorplaVirtualCard } from '@/features/paying/virtualCards/card/VorplaVirtualCard';

export type VirtualCardBottomSheetContentProps = {
  title: string;
  cardNumber: string;
  securityCode: string;
  validThru: string;
  /**
   * Reaches only the single-use face, as does isInstoreSingleUseCard; for a multi-use card both
   * are ignored.
   */
  cardHolderName?: string;
  isMultiUseCard?: boolean;
  isInstoreSingleUseCard?: boolean;
  disableCopyVC?: boolean;
  /** Chooses the legal text. */
  issuingBank?: string;
  onCopiedCardNumber?: () => void;
  onCopiedSecurityCode?: () => void;
  onCopiedValidThrough?: () => void;
} & (
  | { isAddToWalletButtonShowed?: false }
  | {
      /**
       * A caller that may show the button must also supply both handlers and the card's state,
       * whatever the platform. One that leaves the flag out or sets it to a literal false needs
       * none of them.
       */
      isAddToWalletButtonShowed: boolean;
      addToApplePay: () => void;
      addToGooglePay: () => void;
      cardState: WalletCardState;
      lastFour?: string;
    }
);

/** The card's face, and the way into the phone's wallet. */
export function VirtualCardBottomSheetContent(props: VirtualCardBottomSheetContentProps) {
  // Whatever both faces need belongs here; a prop added to just one of the two branches below
  // would be missing from the other kind of card.
  const face = {
    cardNumber: props.cardNumber,
    securityCode: props.securityCode,
    validThru: props.validThru,
    onCopiedCardNumber: props.onCopiedCardNumber,
    onCopiedSecurityCode: props.onCopiedSecurityCode,
    onCopiedValidThrough: props.onCopiedValidThrough,
    disableCopyVC: props.disableCopyVC,
    issuingBank: props.issuingBank,
  };
  // Holds the props themselves rather than a boolean, so the type checker knows below that the
  // handlers and the state are there. It is undefined when the flag is off or the state is
  // 'hidden', and then neither button appears.
  const wallet = props.isAddToWalletButtonShowed && props.cardState !== 'hidden' ? props : undefined;
  // The platform picks at most one button, and one that is neither ios nor android gets none. Only
  // the Apple button receives the last four digits.
  return (
    <View style={styles.content}>
      <VorplaTextV2 dynamicType="Headline" fontWeight="bold" accessibilityRole="header">
        {props.title}
      </VorplaTextV2>
      {props.isMultiUseCard ? (
        <VorplaVirtualCard {...face} isMultiUseCard programToken={ProgramToken.Visa} vcToken="" />
      ) : (
        <SingleUseVirtualCard
          {...face}
          cardHolderName={props.cardHolderName}
          isInstoreSingleUseCard={props.isInstoreSingleUseCard}
        />
      )}
      {wallet && phonePlatform === 'ios' ? (
        <AppleWalletButtonV2
          addToApplePay={wallet.addToApplePay}
          status={wallet.cardState}
          lastFour={wallet.lastFour}
        />
      ) : null}
      {wallet && phonePlatform === 'android' ? (
        <AndroidWalletButtonV2 addToGooglePay={wallet.addToGooglePay} status={wallet.cardState} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.SIXTEEN },
});
