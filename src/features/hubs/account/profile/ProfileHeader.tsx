/*
 * Shows the shopper's name as the page heading, with the avatar beside it once the community
 * profile is there. The two profiles arrive separately, so the name does not wait for the picture.
 * Missing names are filtered out before joining: a first name alone comes out without a trailing
 * space.
 */
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { ShopperProfile } from '@/features/shopper/profile/model/types';
import { SOCIAL_EDIT_EVENTS } from '../community/communityEvents';
import type { CommunityProfile } from '../model/community/types';
import { ProfileAvatar } from './ProfileAvatar';

type Props = { profile: ShopperProfile | null; socialProfile: CommunityProfile | null };

/** The community service takes no pictures from the app. */
function explainPicture() {
  // The press is counted as an edit, although it leads to nothing but an explanation.
  GAEventCatalog.Socialization.SocializationEvent(SOCIAL_EDIT_EVENTS.PROFILE_PICTURE_EDIT);
  showAlert(i18n.t('socializationFeatures.pictureTitle'), i18n.t('socializationFeatures.pictureText'));
}

/** Who the shopper is. Until that is known, a bar keeps the place. */
export function ProfileHeader({ profile, socialProfile }: Props) {
  const { colors } = useAppTheme();
  // Only a null profile gives the bar; a profile without names still gets the row, with an empty
  // heading. The theme hook has to stay above this return, because React needs the same hooks in
  // the same order at each render.
  if (!profile) return <View style={[styles.bar, { backgroundColor: colors.divider }]} />;
  return (
    <View style={styles.row} fsClass="fs-exclude">
      {socialProfile ? (
        <ProfileAvatar
          initial={profile.first_name?.[0]}
          avatarUrl={socialProfile.avatar_url}
          onEditProfilePicture={explainPicture}
        />
      ) : null}
      <View style={styles.name}>
        <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" numberOfLines={2}>
          {[profile.first_name, profile.last_name].filter(Boolean).join(' ')}
        </VorplaTextV2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '76%', height: 50, borderRadius: 5, margin: Spacing.SIXTEEN },
  row: {
    minHeight: 82,
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: Spacing.SIXTEEN,
    paddingBottom: Spacing.EIGTH,
  },
  name: { flex: 1, minHeight: 64, justifyContent: 'center' },
});
