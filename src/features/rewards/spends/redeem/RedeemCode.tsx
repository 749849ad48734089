/*
 * Lets a shopper enter a promo code in a sheet and follows it to its outcome. The form checks the
 * text, the slice carries the request, and an effect turns the slice's `success` or `errorMessage`
 * into a callback or an error at the field. As the slice is shared with the page for codes, the
 * sheet clears it on mounting, marks it as left on unmounting and ignores outcomes until it has
 * sent a code itself.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { getTrackingID } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useForm } from '@/components/hooks/useForm';
import { ModalHost } from '@/components/modals/ModalHost';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { applyPromoCodeRequest, clearPromoCode, leavePromoCode } from '../model/vorplaSpendPromoSlice';
import { localizeStatusMessages } from '../model/localizeStatusMessages';
import { type PromoCodeValues, RedeemCodeForm } from './RedeemCodeForm';

type RedeemCodeProps = {
  showRedeemPrompt: boolean;
  closeModal: () => void;
  onSuccess: () => void;
  /**
   * Fills the field at the start; it isn't sent until the shopper submits.
   */
  initialPromoCode?: string;
};

/** Takes a promo code in a sheet, and leaves it open: the caller says what follows a success. */
export function RedeemCode({ showRedeemPrompt, closeModal, ...sheet }: RedeemCodeProps) {
  useEffect(() => GAEventCatalog.Spends.VorplaSpendPromoCode(), []);
  return (
    // Each opening mounts the sheet anew.
    <ModalHost
      isVisible={showRedeemPrompt}
      onClose={closeModal}
      avoidKeyboard
      accessibilityLabel={i18n.t('redeemCodeForm.enterPromoCode')}
    >
      <RedeemCodeSheet onClose={closeModal} {...sheet} />
    </ModalHost>
  );
}

type SheetProps = Pick<RedeemCodeProps, 'onSuccess' | 'initialPromoCode'> & { onClose: () => void };

function RedeemCodeSheet({ onClose, onSuccess, initialPromoCode = '' }: SheetProps) {
  const dispatch = useAppDispatch();
  const { isFetching, success, errorMessage } = useAppSelector((state) => state.vorplaSpendPromoSlice);
  /** Outcomes of codes that were sent elsewhere aren't this sheet's. */
  const wasSent = useRef(false);
  const form = useForm<PromoCodeValues>({
    initialValues: { promo_code: initialPromoCode },
    // A code of spaces only counts as empty. The trimming serves this check alone: the text is
    // sent as it was typed.
    validate: ({ promo_code }) => ({
      promo_code: promo_code.trim() ? undefined : localizeStatusMessages('promo_code_empty'),
    }),
    onSubmit: async ({ promo_code }) => {
      // The keyboard's done key can submit too, so a loading button isn't enough to keep a second
      // request back.
      if (isFetching) return;
      const trackingID = (await getTrackingID()) ?? '';
      // Set before the dispatch, so the outcome can't arrive while the sheet still takes it for
      // somebody else's.
      wasSent.current = true;
      dispatch(applyPromoCodeRequest({ promoCode: promo_code, trackingID }));
    },
  });

  useEffect(() => {
    dispatch(clearPromoCode());
    // When the sheet closes with a code on its way, this hands the outcome over to the snack bar
    // or `PromoCodeOutcome`.
    return () => void dispatch(leavePromoCode());
  }, [dispatch]);

  // An effect event sees the current form and `onSuccess` without being a dependency, so typing
  // doesn't report the same outcome again.
  const showOutcome = useEffectEvent(() => {
    if (!wasSent.current) return;
    const { promo_code } = form.values;
    if (success) {
      GAEventCatalog.Spends.VorplaSpendPromoCodeValid(promo_code);
      onSuccess();
    } else if (errorMessage) {
      GAEventCatalog.Spends.VorplaSpendPromoCodeInvalid(promo_code);
      form.setErrors({ promo_code: localizeStatusMessages(errorMessage) });
    }
  });
  // The same refusal twice in a row still runs this twice, since each request empties
  // `errorMessage` in between.
  useEffect(() => showOutcome(), [success, errorMessage]);

  return (
    <SheetFrame
      title={i18n.t('redeemCodeForm.enterPromoCode')}
      isTitleHidden
      fsClass="fs-unmask"
      onClose={onClose}
      foot={
        <PageButton
          title={i18n.t('redeemCodeView.redeem')}
          isLoading={isFetching}
          onPress={() => form.submit()}
        />
      }
    >
      <RedeemCodeForm form={form} />
    </SheetFrame>
  );
}
