/*
 * Draws the sheets of moving a spend to the balance: the question beforehand, then the good or the
 * failed outcome. Each builds its own title, text and buttons and hands them to one frame, which
 * sets the least height by the window. Nothing is sent or remembered here: visibility, loading and
 * the transfer itself belong to the caller, who is reached through the callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { navigateToAccountScreen } from '@/navigation/routes/menuNavigation';
import type { SpendGroup } from '../model/types';

type SheetProps = { isVisible: boolean; onClose: () => void };

/** Shares of the window's height, for low, middling and high windows. A longer text makes the sheet higher. */
const shares = { confirmation: [0.5, 0.45, 0.4], result: [0.4, 0.35, 0.33] };

/**
 * The share falls as the window grows: a confirmation takes 0.5 of a height of 699, 0.45 from 700
 * and 0.4 from 800.
 */
function shareOf(kind: keyof typeof shares, height: number): number {
  const [low, middling, high] = shares[kind];
  if (height < 700) return low;
  return height < 800 ? middling : high;
}

type FrameProps = SheetProps & {
  kind: keyof typeof shares;
  title: string;
  children: ReactNode;
  foot: ReactNode;
};

/**
 * Takes `kind` out for the height and passes the rest on to the sheet. In a window 750 high, a
 * result is at least 750 × 0.35 = 262.5 high, and a turned or resized window is measured anew. The
 * sheet's own title is hidden, which is why the contents draw a `Title` themselves.
 */
function TransferFrame({ kind, ...sheet }: FrameProps) {
  const { height } = useWindowDimensions();
  return <Sheet isTitleHidden style={{ minHeight: height * shareOf(kind, height) }} {...sheet} />;
}

const Title = ({ children }: { children: string }) => (
  <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
    {children}
  </VorplaTextV2>
);

type ConfirmationProps = SheetProps & { onConfirm: () => void; spendItem: SpendGroup; isLoading?: boolean };

/**
 * Confirming needs the token of the group's first spend: without one, or with an empty group, the
 * button stays disabled.
 */
export function TransferConfirmationModal({
  onConfirm,
  spendItem,
  isLoading = false,
  ...sheet
}: ConfirmationProps) {
  const title = i18n.t('transferConfirmationModal.title');
  // Written once for both the button and the description, so the two name the same sum.
  const amount = i18n.formatCents(spendItem.remaining_amount_in_cents);
  return (
    <TransferFrame
      {...sheet}
      kind="confirmation"
      title={title}
      foot={
        <>
          <PageButton
            title={i18n.t('transferConfirmationModal.confirmButton', { amount })}
            isLoading={isLoading}
            disabled={!spendItem.associatedSpends[0]?.token}
            onPress={onConfirm}
          />
          <PageButton
            kind="quiet"
            title={i18n.t('transferConfirmationModal.cancelButton')}
            onPress={sheet.onClose}
          />
        </>
      }
    >
      <Title>{title}</Title>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('transferConfirmationModal.description', { amount })}
      </VorplaTextV2>
    </TransferFrame>
  );
}

export function TransferSuccessModal(sheet: SheetProps) {
  const title = i18n.t('transferSuccessModal.title');
  // Closes the sheet before leaving for the balance. Any other way of closing calls `onClose`
  // alone and stays on the page.
  const openBalance = () => {
    sheet.onClose();
    navigateToAccountScreen({ screen: 'VorplaBalance' });
  };
  return (
    <TransferFrame
      {...sheet}
      kind="result"
      title={title}
      foot={<PageButton title={i18n.t('transferSuccessModal.doneButton')} onPress={openBalance} />}
    >
      <SuccessIcon containerStyle={styles.picture} />
      <Title>{title}</Title>
    </TransferFrame>
  );
}

/** `isUnsure`: no answer came, and a look didn't settle it. */
export function TransferErrorModal({ isUnsure, ...sheet }: SheetProps & { isUnsure?: boolean }) {
  // Picks the pair of texts: an unsure outcome reads `transferErrorModal.unsure.title` and its
  // description, a plain failure `transferErrorModal.title`. The button's text is the same for
  // both.
  const key = isUnsure ? 'transferErrorModal.unsure' : 'transferErrorModal';
  const title = i18n.t(`${key}.title`);
  return (
    <TransferFrame
      {...sheet}
      kind="result"
      title={title}
      foot={<PageButton title={i18n.t('transferErrorModal.doneButton')} onPress={sheet.onClose} />}
    >
      <Title>{title}</Title>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t(`${key}.description`)}
      </VorplaTextV2>
    </TransferFrame>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'flex-start' } });
