/*
 * Turns a flat set of left and right button props into the two button slots of `PopupFrame`. Left
 * fills `first`, right fills `second`, and `isStacked={false}` turns the stacked layout off. It
 * keeps no state of its own.
 */
import { type PopupButtonProps, PopupFrame, type PopupTexts } from './PopupFrame';

export type PopupSideBySideModalProps = PopupTexts & {
  leftButtonTitle?: string;
  rightButtonTitle?: string;
  onLeftButtonPress?: () => void;
  onRightButtonPress?: () => void;
  leftButtonProps?: PopupButtonProps;
  rightButtonProps?: PopupButtonProps;
  isLeftButtonErrorAction?: boolean;
  isRightButtonErrorAction?: boolean;
};

/**
 * Titles and handlers are optional and go on unchanged, so an omitted one reaches the frame as
 * `undefined`.
 */
export function PopupSideBySideModal(props: PopupSideBySideModalProps) {
  return (
    <PopupFrame
      headerTitle={props.headerTitle}
      headerSubtext={props.headerSubtext}
      onBackdropPress={props.onBackdropPress}
      fsClass={props.fsClass}
      isStacked={false}
      first={{
        title: props.leftButtonTitle,
        onPress: props.onLeftButtonPress,
        textProps: props.leftButtonProps,
        isErrorAction: props.isLeftButtonErrorAction,
      }}
      second={{
        title: props.rightButtonTitle,
        onPress: props.onRightButtonPress,
        textProps: props.rightButtonProps,
        isErrorAction: props.isRightButtonErrorAction,
      }}
    />
  );
}
