/*
 * Maps upper and lower button props onto the `first` and `second` slots of `PopupFrame`, with the
 * stacked layout switched on. It keeps no state of its own.
 */
import { type PopupButtonProps, PopupFrame, type PopupTexts } from './PopupFrame';

/**
 * `fsClass` is left out because this popup doesn't hand it to the frame: a caller that sets it
 * gets a type error instead of a value that is silently dropped.
 */
export type PopupStackedModalProps = Omit<PopupTexts, 'fsClass'> & {
  upperButtonTitle?: string;
  lowerButtonTitle?: string;
  onUpperButtonPress?: () => void;
  onLowerButtonPress?: () => void;
  upperButtonProps?: PopupButtonProps;
  lowerButtonProps?: PopupButtonProps;
  isUpperButtonErrorAction?: boolean;
  isLowerButtonErrorAction?: boolean;
};

export function PopupStackedModal(props: PopupStackedModalProps) {
  return (
    <PopupFrame
      headerTitle={props.headerTitle}
      headerSubtext={props.headerSubtext}
      onBackdropPress={props.onBackdropPress}
      isStacked
      first={{
        title: props.upperButtonTitle,
        onPress: props.onUpperButtonPress,
        textProps: props.upperButtonProps,
        isErrorAction: props.isUpperButtonErrorAction,
      }}
      second={{
        title: props.lowerButtonTitle,
        onPress: props.onLowerButtonPress,
        textProps: props.lowerButtonProps,
        isErrorAction: props.isLowerButtonErrorAction,
      }}
    />
  );
}
