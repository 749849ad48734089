/*
 * Renders one contact as a row: an avatar with initials, the name, one detail and, on request, a
 * button that opens a text message with the invitation. Names, initials and the message link come
 * from `contactHelpers`. The component's only state is the avatar's colour.
 */
import { useState } from 'react';
import { Platform, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { DeviceContact } from '@/platform/contacts';
import { captureException } from '@/platform/crashReporting';
import { openURL } from '@/platform/linking';
import { i18n } from '@/core/i18n/i18n';
import { randDarkColor } from '@/core/utils/general';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { fullNameOf, initialsOf, isPale, textMessageLink } from './contactHelpers';

type Props = {
  contact: DeviceContact;
  /** "email" shows the first address in place of the first number. */
  contactDetailsOrientation?: string;
  /**
   * Not enough by itself: the button also needs a message and a phone number.
   */
  isSendInvite?: boolean;
  /** Empty until there is a link to send. */
  referralMessage?: string;
  /**
   * Without it the person part of the row is disabled and has no button role.
   */
  onPress?: () => void;
};

const AVATAR = 44;

export function Contact({
  contact,
  contactDetailsOrientation,
  isSendInvite,
  referralMessage,
  onPress,
}: Props) {
  // The function itself is passed, so React calls it on the first render only. `randDarkColor()`
  // would run on every render for nothing. A row that is unmounted and mounted again gets a new
  // colour.
  const [color] = useState(randDarkColor);
  // A contact may have no numbers, which leaves this `undefined` and hides the invite button.
  const number = contact.phoneNumbers[0]?.number;
  const name = fullNameOf(contact);
  // Affects the displayed line only. An invitation still goes to `number`, even when the row shows
  // an e-mail address.
  const detail = contactDetailsOrientation === 'email' ? contact.emailAddresses[0]?.email : number;

  // Takes both values as arguments because the button is rendered only once they are known to be
  // non-empty, which the types then reflect.
  function invite(to: string, text: string) {
    GAEventCatalog.UserReferral.SendButtonPressed();
    // The link is built differently for Android, hence the flag. If it can't be opened, the error
    // is reported and the shopper sees no message.
    openURL(textMessageLink(to, text, Platform.OS === 'android')).catch(captureException);
  }

  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole={onPress && 'button'}
        disabled={!onPress}
        onPress={onPress}
        style={styles.person}
      >
        <View style={[styles.avatar, { backgroundColor: color }]} aria-hidden>
          <VorplaTextV2 dynamicType="Subhead" color={isPale(color) ? undefined : 'contrast'}>
            {initialsOf(contact)}
          </VorplaTextV2>
        </View>
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Callout" numberOfLines={1}>
            {name}
          </VorplaTextV2>
          {detail ? (
            <VorplaTextV2 dynamicType="Body" color="info" numberOfLines={1}>
              {detail}
            </VorplaTextV2>
          ) : null}
        </View>
      </TouchableOpacity>
      {isSendInvite && referralMessage && number ? (
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
          buttonSize="small"
          title={i18n.t('contact.sendInvite')}
          accessibilityLabel={`${i18n.t('contact.sendInvite')}: ${name}`}
          onPress={() => invite(number, referralMessage)}
        />
      ) : null}
    </View>
  );
}

/**
 * `flex: 1` on `person` and `texts` gives them the width left over, so a long name is cut to one
 * line instead of pushing the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, paddingVertical: Spacing.EIGTH },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH + Spacing.FOUR },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1 },
});
