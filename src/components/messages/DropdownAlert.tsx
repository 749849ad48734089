import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Entrance } from '@/platform/dialogs/Entrance';
import { TopLayer } from '@/platform/dialogs/TopLayer';
import { i18n } from '@/core/i18n/i18n';
import { AlertHelper, type AlertContent } from '@/core/utils/alertHelper';

import { useInsets } from '../containers/useInsets';
import { MaterialIcon } from '../icons/MaterialIcon';
import { FRAME_WIDTH, GUTTER } from '../page/frame';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';

const SHOWN_FOR = 5000;

/** Above a message, a title that only says how it went is left out: the colour and the icon tell that. */
function linesOf({ title, message }: AlertContent): string[] {
  if (message && [i18n.t('error'), i18n.t('success')].includes(title)) return [message];
  return [...new Set([title, message])].filter(Boolean);
}

/** Draws what `AlertHelper` shows: from the top edge, until it is pressed or its time is over. */
export function DropdownAlert() {
  const [alert, setAlert] = useState<AlertContent>();
  const { colors } = useAppTheme();
  const { top } = useInsets();

  // A new alert is a new record, so it takes the place of the last one and starts the time anew.
  useEffect(() => AlertHelper.setHost(setAlert), []);
  useEffect(() => {
    if (!alert) return undefined;
    const timer = setTimeout(() => setAlert(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [alert]);

  const isError = alert?.kind === 'error';
  return (
    <TopLayer isEmpty={!alert}>
      {alert && (
        <Entrance from={-40} style={[styles.place, { top: top + Spacing.EIGTH }]}>
          <Pressable
            role="alert"
            aria-live="assertive"
            onPress={() => setAlert(undefined)}
            style={[
              styles.card,
              { backgroundColor: isError ? colors.errorAction : colors.successActionDark },
            ]}
          >
            <MaterialIcon
              name={isError ? 'error-outline' : 'check-circle'}
              size={24}
              color={colors.whiteText}
            />
            <View style={styles.texts}>
              {linesOf(alert).map((line, index, { length }) => (
                <VorplaTextV2
                  key={line}
                  dynamicType="Subhead"
                  fontWeight={index === 0 && length > 1 ? 'bold' : undefined}
                  style={{ color: colors.whiteText }}
                >
                  {line}
                </VorplaTextV2>
              ))}
            </View>
          </Pressable>
        </Entrance>
      )}
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: Spacing.EIGTH,
    right: Spacing.EIGTH,
    maxWidth: FRAME_WIDTH - 2 * GUTTER,
    marginHorizontal: 'auto',
    pointerEvents: 'box-none',
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    padding: Spacing.SIXTEEN,
    borderRadius: 10,
    boxShadow: '0px 3px 12px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'auto',
  },
  texts: { flex: 1, gap: Spacing.TWO },
});
