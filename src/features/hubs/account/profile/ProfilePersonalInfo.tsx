/*
 * Lists display name, username, phone and e-mail as rows that can be pressed. The names and the
 * e-mail report to the parent through onEdit, which opens the matching editor, while the phone row
 * goes to phoneChangeAlert instead. An e-mail that is not verified yet gets a warning icon in its
 * row and an alert below the list; without an e-mail there is neither.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { formatPhoneNumber } from '@/core/utils/phone';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Alert } from '@/components/messages/Alert';
import { GUTTER } from '@/components/page/frame';
import { Row } from '@/components/page/Row';
import { useAppTheme } from '@/components/styles/theme';
import type { ShopperProfile } from '@/features/shopper/profile/model/types';
import type { CommunityName } from '../community/communityConstants';
import { SOCIAL_EDIT_EVENTS } from '../community/communityEvents';
import type { CommunityProfile } from '../model/community/types';
import { phoneChangeAlert } from './phoneChangeAlert';

type Props = {
  profile: ShopperProfile;
  socialProfile: CommunityProfile | null;
  onEdit: (what: CommunityName | 'email') => void;
};

/** What is known about the shopper, each with the way to change it. */
export function ProfilePersonalInfo({ profile, socialProfile, onEdit }: Props) {
  const { colors } = useAppTheme();
  // Completes the key of the icon's spoken label, so its two values must match the entries under
  // emailStatus in the translations. A missing email_verified counts as unverified, just like
  // false.
  const status = profile.email_verified ? 'verified' : 'unverified';
  return (
    <View style={styles.rows} fsClass="fs-exclude">
      {socialProfile ? (
        <>
          <Row
            icon="face"
            title={i18n.t('displayNameTitle')}
            subtitle={socialProfile.display_name}
            onPress={() => {
              // Sent on the press and before the editor opens, so a shopper who then cancels is
              // counted too.
              GAEventCatalog.Socialization.SocializationEvent(SOCIAL_EDIT_EVENTS.DISPLAY_NAME_EDIT);
              onEdit('displayName');
            }}
          />
          <Row
            icon="person"
            title={i18n.t('usernameTitle')}
            subtitle={socialProfile.username && `@${socialProfile.username}`}
            onPress={() => {
              GAEventCatalog.Socialization.SocializationEvent(SOCIAL_EDIT_EVENTS.USERNAME_EDIT);
              onEdit('username');
            }}
          />
        </>
      ) : null}
      <Row
        icon="stay-current-portrait"
        title={i18n.t('mobileNumberTitle')}
        subtitle={formatPhoneNumber(profile.phone ?? '', profile.country_code)}
        onPress={phoneChangeAlert}
      />
      <Row
        icon="mail-outline"
        title={i18n.t('emailHeaderTitle')}
        subtitle={profile.email}
        right={
          profile.email ? (
            <MaterialIcon
              name={profile.email_verified ? 'verified' : 'error-outline'}
              size={20}
              color={profile.email_verified ? colors.successAction : colors.warningAction}
              accessibilityLabel={i18n.t(`emailStatus.${status}`)}
            />
          ) : null
        }
        testID="emailRow"
        onPress={() => {
          GAEventCatalog.ProfileManagement.EmailPressed();
          onEdit('email');
        }}
      />
      {profile.email && !profile.email_verified ? (
        <Alert color="warning" subTitle={i18n.t('emailStatus.lookForLink')} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { marginHorizontal: GUTTER } });
