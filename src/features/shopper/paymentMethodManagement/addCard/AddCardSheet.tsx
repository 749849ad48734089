import { lazyScreen } from '@/components/containers/lazyScreen';
import type { AddCardFlowProps } from './AddCardFlowInSliceUpModal';

const AddCardFlow = lazyScreen(() =>
  import('./AddCardFlowInSliceUpModal').then((module) => module.AddCardFlowInSliceUpModal),
);

/** The add-card flow for hosts that merely may open it: loaded when it opens, and fresh each time. */
export function AddCardSheet(props: AddCardFlowProps) {
  return props.paymentBottomSheetOpen || props.isInSimpleSignupFlow ? <AddCardFlow {...props} /> : null;
}
