/*
 * Shows a game's landscape video or picture, with its icon, name and days left below. The video is
 * mounted as soon as the campaign has one, and the picture covers it until the video reports that
 * it can be displayed. The line with the days appears only for a non-zero rewardingExpiresAfter
 * and takes its colour from the same campaign.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import type { PlaytimeCampaign } from '@/platform/playtime';
import { Video } from '@/platform/video';
import { i18n } from '@/core/i18n/i18n';
import { Glyph } from '@/components/icons/Glyph';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { type AppTheme, theme, useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { OfferCardImage } from '../../cards/OfferCardImage';

/** The colour of the days left: grey until the game is installed, then the more urgent the fewer there are. */
function urgencyColorOf(
  { installedAt, rewardingExpiresAfter: days }: PlaytimeCampaign,
  { colors }: AppTheme,
): string {
  // Zero days are treated like a missing number and leave here, so the checks below see non-zero
  // counts only.
  if (!installedAt || !days) return colors.texts.secondary;
  // The bounds are tested from the highest down and include their own number, so the order
  // matters: 50 takes the info colour, 49 and 10 the warning one.
  if (days >= 50) return colors.alerts.info.copy;
  if (days >= 10) return colors.warningAction;
  // 9 down to 1 take the error colour. As 0 has already left above, textV2 remains for negative
  // counts.
  return days > 0 ? colors.texts.error : colors.textV2;
}

/** The game in motion or in a picture, its name, and how long it can be played for rewards. */
export function AdjoeBanner({ item }: { item: PlaytimeCampaign }) {
  const color = urgencyColorOf(item, useAppTheme());
  // Turns true only when the video is ready for display; a new load or an error turns it back and
  // brings the picture up again. The picture is rendered after the video and both fill the same
  // box, so it lies on top while it is there.
  const [isPlaying, setPlaying] = useState(false);
  // Both the video and its landscape form may be absent. Then no player is mounted, none of its
  // events fire and the picture stays.
  const video = item.video?.landscape;
  return (
    <View>
      <View style={styles.media}>
        {video ? (
          <Video
            source={{ uri: video }}
            loop
            muted
            contentFit="cover"
            onLoadStart={() => setPlaying(false)}
            onReadyForDisplay={() => setPlaying(true)}
            onError={() => setPlaying(false)}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
        {!isPlaying && (
          <Image
            source={item.image?.landscape}
            accessibilityLabel=""
            contentFit="cover"
            transition={200}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <View style={styles.row}>
        <OfferCardImage
          imageSource={item.iconImage}
          placeholderIcon="gamepad-variant"
          imageStyle={styles.icon}
        />
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Title3" fontWeight="medium" accessibilityRole="header">
            {item.appName}
          </VorplaTextV2>
          {item.rewardingExpiresAfter ? (
            <View style={styles.days}>
              <Glyph family="MaterialCommunityIcons" name="alarm" size={14} color={color} />
              <VorplaTextV2 dynamicType="Caption1" fontWeight="medium" style={{ color }}>
                {i18n.t(`adjoeDetails.daysLeftToComplete.${i18n.formOf(item.rewardingExpiresAfter)}`, {
                  days: item.rewardingExpiresAfter,
                })}
              </VorplaTextV2>
            </View>
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * The media box needs its fixed height: its children are absolutely positioned and give it none of
 * their own.
 */
const styles = StyleSheet.create({
  media: { height: 240, overflow: 'hidden', backgroundColor: theme.colors.backgroundDarkPurple },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    paddingHorizontal: GUTTER,
    paddingTop: Spacing.SIXTEEN,
  },
  icon: { width: 50, height: 50, borderRadius: 10 },
  texts: { flex: 1, gap: Spacing.TWO },
  days: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
});
