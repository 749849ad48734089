import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { reportShortAbsence } from './app';
import { captureException } from './crashReporting';
import { uuidv4 } from './crypto';
import { isDemo, record, showDemoSheet } from './standIn';

export type WalletAddress = {
  name: string;
  address1: string;
  locality: string;
  administrativeArea: string;
  countryCode: string;
  postalCode: string;
  phoneNumber: string;
};

export type WalletCertificates = { certificates: string[]; nonce: string; nonceSignature: string };

type WalletEvents = { certificateReceived: WalletCertificates; passCreated: undefined };
type WalletEvent = keyof WalletEvents;

const ACTIVE = 5;
const NOT_IN_WALLET = 1;

/** Last four digits of the cards in the demo wallet. It is empty again when the app starts anew. */
const cardsInWallet = new Set<string>();
const callbacks: { [Event in WalletEvent]: Set<(payload: WalletEvents[Event]) => void> } = {
  certificateReceived: new Set(),
  passCreated: new Set(),
};
let cardBeingAdded: string | undefined;

export const pushToWalletEmitter = {
  addListener<Event extends WalletEvent>(
    event: Event,
    callback: (payload: WalletEvents[Event]) => void,
  ): { remove(): void } {
    const own = (payload: WalletEvents[Event]) => callback(payload);
    callbacks[event].add(own);
    return { remove: () => void callbacks[event].delete(own) };
  },
};

function emit<Event extends WalletEvent>(event: Event, payload: WalletEvents[Event]): void {
  [...callbacks[event]].forEach((callback) => {
    try {
      callback(payload);
    } catch (error) {
      captureException(error);
    }
  });
}

/** Every question fails without a wallet, which leaves the app's buttons hidden. */
function ask<T>(call: string, answer: () => T): Promise<T> {
  record('wallet', call);
  return isDemo() ? Promise.resolve(answer()) : Promise.reject(new Error('No wallet'));
}

/** Android. */
export const getActiveWalletId = (): Promise<string> =>
  ask('getActiveWalletId', () => (isDemo() ? 'demo-wallet' : ''));

/** Android. */
export const getDeviceId = (): Promise<string> => ask('getDeviceId', () => (isDemo() ? 'demo-device' : ''));

/** Android: 5 active, 2 pending, anything else isn't in the wallet. */
export const getTokenStatus = (_tokenReference: string, _provider: 4): Promise<number> =>
  ask('getTokenStatus', () => (cardsInWallet.size > 0 ? ACTIVE : NOT_IN_WALLET));

/** False once the card is in the wallet. The two numbers are Android's: network and token provider. */
export const canAddPaymentPass = (lastFour: string, _network?: 4, _provider?: 4): Promise<boolean> =>
  ask('canAddPaymentPass', () => !cardsInWallet.has(lastFour));

/** iOS. */
export const isWalletAvailable = (): Promise<boolean> => ask('isWalletAvailable', () => true);

/** Plays the wallet's own screen, which covers the app for a moment. */
async function confirmCard(name: string, isConfirmed: () => void): Promise<void> {
  const answer = await showDemoSheet({
    title: 'Add card?',
    choices: [{ label: `Add ${name}`, answer: true }],
  });
  if (answer) isConfirmed();
  reportShortAbsence();
}

/** iOS: opens the wallet's screens, then "certificateReceived" is reported. */
export function initiateProvisioning(
  _holderName: string,
  lastFour: string,
  description: string,
  _pan: string,
  _network: 'visa',
): void {
  record('wallet', 'initiateProvisioning');
  if (!isDemo()) return;
  confirmCard(description, () => {
    cardBeingAdded = lastFour;
    emit('certificateReceived', {
      certificates: ['demo-certificate'],
      nonce: uuidv4(),
      nonceSignature: 'demo-signature',
    });
  }).catch(captureException);
}

/** iOS: completes those screens. "passCreated" follows when the card is in the wallet. */
export function makePaymentPassRequest(
  _encryptedPassData: string,
  _activationData: string,
  _ephemeralPublicKey: string,
): void {
  record('wallet', 'makePaymentPassRequest');
  if (!cardBeingAdded) return;
  cardsInWallet.add(cardBeingAdded);
  cardBeingAdded = undefined;
  setTimeout(() => emit('passCreated', undefined), 0);
}

/** iOS. */
export function openAppleWallet(_lastFour: string): void {
  record('wallet', 'openAppleWallet');
}

/** Android: opens the wallet's own screens; nothing is reported back. */
export function addToGooglePay(
  _opaquePaymentCard: string,
  _network: 4,
  _provider: 4,
  displayName: string,
  lastDigits: string,
  _address: WalletAddress,
): void {
  record('wallet', 'addToGooglePay');
  if (!isDemo()) return;
  confirmCard(displayName, () => cardsInWallet.add(lastDigits)).catch(captureException);
}

type ButtonProps = { style?: StyleProp<ViewStyle> };

/** Looks like the wallet's button; what a press does is up to whatever holds it. */
function WalletButton({ label, style }: ButtonProps & { label: string }) {
  if (!isDemo()) return null;
  return (
    <View style={[styles.button, style]} pointerEvents="none">
      <MaterialIcons name="account-balance-wallet" size={20} color="#FFFFFF" />
      <Text style={styles.label} numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text>
    </View>
  );
}

export function PushToWalletButton({ style }: ButtonProps) {
  return <WalletButton label="Add to Wallet" style={style} />;
}

export function BuyWithAppleButton({ style }: ButtonProps) {
  return <WalletButton label="Pay with Wallet" style={style} />;
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '#000000',
  },
  label: { color: '#FFFFFF', fontSize: 16, fontWeight: '600' },
});
