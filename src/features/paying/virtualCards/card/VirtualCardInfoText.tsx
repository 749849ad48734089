/*
 * Shows one line of card data and passes it to `copyCardField` on a long press. Font and colour
 * are chosen here from a feature flag and the kind of card, but the caller's `textProps` are
 * applied last and can replace them.
 */
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import type { ColorVariant } from '@/components/styles/theme';
import { type DynamicType, FontFamily } from '@/components/styles/typography';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { copyCardField } from '@/features/paying/cardTab/model/copyCardField';

type Props = {
  text: string;
  style?: StyleProp<ViewStyle>;
  /**
   * A key given here wins over the choice below, even if its value is undefined; to keep the
   * chosen colour, leave `color` out altogether.
   */
  textProps?: { dynamicType?: DynamicType; style?: StyleProp<TextStyle>; color?: ColorVariant };
  onCopiedTextSnackBarVisible?: () => void;
  /**
   * Picks the text colour for the background: 'default' on a single-use card, 'contrast' on
   * others.
   */
  isSingleUseCard?: boolean;
  disableCopyVC?: boolean;
};

/** A field of a single-use card. Pressed long, it copies its text. */
export function VirtualCardInfoText({
  text,
  style,
  textProps,
  onCopiedTextSnackBarVisible,
  isSingleUseCard = false,
  disableCopyVC = false,
}: Props) {
  // Affects the font alone; copying works the same with the feature on or off.
  const isOnDemand = useOnDemandFeature();
  return (
    <Pressable
      style={style}
      accessibilityHint={disableCopyVC ? undefined : i18n.t('vorplaVirtualCard.copyHint')}
      onLongPress={disableCopyVC ? undefined : () => copyCardField(text, onCopiedTextSnackBarVisible)}
    >
      <VorplaTextV2
        allowFontScaling={false}
        numberOfLines={1}
        fontFamily={isOnDemand ? FontFamily.SatoshiVariable : FontFamily.OpenSansRegular}
        color={isSingleUseCard ? 'default' : 'contrast'}
        fsClass="fs-exclude"
        {...textProps}
      >
        {text}
      </VorplaTextV2>
    </Pressable>
  );
}
