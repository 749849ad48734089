/*
 * Shows one text in white and, unless copying is off, hands it to `copyCardField` on a long press.
 * What is copied is exactly what is shown, so a caller that hides a value by passing another text
 * also keeps it from the clipboard.
 */
import { Pressable } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { ColorsV2 } from '@/components/styles/colors';
import { type DynamicType, FontFamily } from '@/components/styles/typography';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { copyCardField } from '@/features/paying/cardTab/model/copyCardField';

type Props = {
  text: string;

  /**
   * Left out, the choice of size falls to `VorplaTextV2`.
   */
  textSize?: DynamicType;
  onCopiedTextSnackBarVisible?: () => void;
  disableCopyVC?: boolean;
};

/** A field of the lasting card. Pressed long, it copies its text. */
export function TextDisplay({
  text,

  textSize,
  onCopiedTextSnackBarVisible,
  disableCopyVC = false,
}: Props) {
  // The hint and the handler are switched off together, so a screen reader doesn't promise a copy
  // that can't happen.
  return (
    <Pressable
      accessibilityHint={disableCopyVC ? undefined : i18n.t('vorplaVirtualCard.copyHint')}
      onLongPress={disableCopyVC ? undefined : () => copyCardField(text, onCopiedTextSnackBarVisible)}
    >
      <VorplaTextV2
        dynamicType={textSize}
        allowFontScaling={false}
        fontFamily={FontFamily.OpenSansRegular}
        fsClass="fs-mask"
        style={{ color: ColorsV2.white100 }}
      >
        {text}
      </VorplaTextV2>
    </Pressable>
  );
}
