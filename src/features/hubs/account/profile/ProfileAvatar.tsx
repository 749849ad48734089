/*
 * Shows a round picture, or a gradient circle with the initial when the address of the picture is
 * empty, and below either one a link to edit it. The link only calls onEditProfilePicture, so what
 * editing means is up to the parent. Without an initial the circle is still drawn, but with no
 * letter.
 */
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { LinkButton } from '@/components/buttons/LinkButton';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = { initial?: string; avatarUrl: string; onEditProfilePicture: () => void };

/** The shopper's picture in the community, or their initial. */
export function ProfileAvatar({ initial, avatarUrl, onEditProfilePicture }: Props) {
  return (
    <View style={styles.avatar}>
      {avatarUrl ? (
        <Image source={avatarUrl} accessibilityLabel="" style={styles.circle} testID="avatarPicture" />
      ) : (
        <LinearGradient
          colors={[ColorsV2.violet100, ColorsV2.fuschia100]}
          start={{ x: 0.2, y: 0.2 }}
          end={{ x: 1, y: 1 }}
          style={styles.circle}
          aria-hidden
        >
          <VorplaTextV2 dynamicType="Title2" maxFontSizeMultiplier={1.2} style={styles.initial}>
            {initial}
          </VorplaTextV2>
        </LinearGradient>
      )}
      <LinkButton
        accessibilityRole="button"
        title={i18n.t('editProfilePictureCTA')}
        onPress={onEditProfilePicture}
      />
    </View>
  );
}

/**
 * Picture and gradient share `circle`, which is round because the radius of 32 is half of 64;
 * change them together. Its size is fixed, and the limit of 1.2 on the initial restrains how far
 * the letter grows with the system's font size.
 */
const styles = StyleSheet.create({
  avatar: { alignItems: 'center', gap: Spacing.FOUR, marginRight: Spacing.SIXTEEN },
  circle: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  initial: { color: ColorsV2.white100 },
});
