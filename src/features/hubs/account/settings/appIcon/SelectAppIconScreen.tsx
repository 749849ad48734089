/*
 * Shows the offered icons as radio buttons and has the phone swap the app's icon when one is
 * pressed. The stored name is read once on mount to mark the current icon. A press marks the new
 * icon straight away, then changes it on the phone, then updates storage. If the phone refuses,
 * the mark goes back and a note appears at the foot of the page, while storage keeps what it had.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { changeIcon, DEFAULT_ICON } from '@/platform/appIcon';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { getCurrentIconName, removeCurrentIconName, setCurrentIconName } from '@/core/storage/appStorage';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { RadioBox } from '@/components/inputs/RadioBox';
import { FormStatus } from '@/components/messages/FormStatus';
import { Page } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { appIconNames, AppIconPreview } from './AppIconPreview';

/** The app's icon on the home screen. */
export function SelectAppIconScreen() {
  const { run } = useOneAtATime();
  const [selected, setSelected] = useState(DEFAULT_ICON);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    getCurrentIconName()
      .then((name) => {
        // Choosing the default removes the stored name, so an empty answer leaves the initial
        // DEFAULT_ICON marked and the page event carries 'unknown'.
        if (name) setSelected(name);
        GAEventCatalog.AppIcon.ChangeAppIconPage(name ?? 'unknown');
      })
      .catch(captureException);
  }, []);

  async function choose(name: string): Promise<void> {
    const isDefault = name === DEFAULT_ICON;
    setSelected(name);
    setHasFailed(false);
    try {
      // The phone goes first: storage is written once it has accepted, so a refused icon is not
      // remembered as the current one.
      await changeIcon(name);
    } catch (error) {
      captureException(error);
      // `selected` still holds the value of the render in which the press happened, not the name
      // set above: when Glass is refused after Sand, this marks Sand again.
      setSelected(selected);
      setHasFailed(true);
      return;
    }
    await (isDefault ? removeCurrentIconName() : setCurrentIconName(name));
    GAEventCatalog.AppIcon.AppIconChanged(name);
  }

  return (
    <Page foot={hasFailed && <FormStatus text={i18n.t('customizeAppIcon.notChanged')} />}>
      <View style={styles.heading}>
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
          {i18n.t('customizeAppIcon.customizeYourAppIcon')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info">
          {i18n.t('customizeAppIcon.pickyourIcon')}
        </VorplaTextV2>
      </View>
      <View role="radiogroup" aria-label={i18n.t('appIcon')}>
        {appIconNames.map((name, index) => (
          <RadioBox
            key={name}
            isSelected={name === selected}
            onPress={() => run(() => choose(name))}
            containerStyle={[styles.option, index > 0 && styles.divided]}
          >
            <View style={styles.icon}>
              <AppIconPreview name={name} />
              <VorplaTextV2 dynamicType="Callout">{name}</VorplaTextV2>
            </View>
          </RadioBox>
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  heading: { gap: Spacing.FOUR },
  option: { paddingHorizontal: 0, paddingVertical: Spacing.EIGTH + Spacing.FOUR },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.divider },
  icon: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN },
});
