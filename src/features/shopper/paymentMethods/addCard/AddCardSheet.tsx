import { lazySheet } from '@/components/page/lazySheet';
import type { AddCardFlowProps } from './AddCardFlowInSliceUpModal';

const AddCardFlow = lazySheet(
  () => import('./AddCardFlowInSliceUpModal').then((module) => module.AddCardFlowInSliceUpModal),
  (sheet) => sheet.setPaymentBottomSheetOpen?.(false),
);

/** The add-card flow for hosts that merely may open it: loaded when it opens, and fresh each time. */
export function AddCardSheet(props: AddCardFlowProps) {
  return props.paymentBottomSheetOpen || props.isInSimpleSignupFlow ? <AddCardFlow {...props} /> : null;
}
