import type { SliceUpModalProps } from '@/components/modals/SliceUpModal';

/** The head of a sheet in the reschedule flow: a cross, which a drag down stands for, and an arrow where there is a way back. */
export const sheetActions = ({
  close,
  back,
}: {
  close?: () => void;
  back?: () => void;
}): Pick<SliceUpModalProps, 'actionLeft' | 'actionRight' | 'onSwipeDown'> => ({
  onSwipeDown: close,
  actionRight: { type: 'icon', icon: 'close', iconSize: 26, onPress: close },
  actionLeft: back && { type: 'icon', icon: 'arrow-back-ios', iconSize: 21, onPress: back },
});
