/*
 * Wraps a badge in a button that opens a popover on the first press and is disabled from then on.
 * Storage remembers across launches that it was shown, while local state holds the same fact for
 * this mount. The popover needs the badge's position, so it appears only after measuring.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, type View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { getSpendEarnedTooltipShown, setSpendEarnedTooltipShown } from '@/core/storage/appStorage';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { Popover } from '@/components/tooltip/Popover';

type Place = { x: number; y: number; width: number; height: number };

/** Explains the badge of an earned reward when it is pressed for the first time, once for each installation. */
export function SpendEarnedTooltip({ badge }: { badge: ReactNode }) {
  const anchor = useRef<View>(null);
  // False until storage answers, so a press before that still opens the popover.
  const [wasShown, setWasShown] = useState(false);
  // Doubles as the open flag: undefined means closed, and closing sets it back.
  const [place, setPlace] = useState<Place>();
  useEffect(() => {
    getSpendEarnedTooltipShown().then(
      (stored) => {
        if (stored === 'yes') setWasShown(true);
      },
      () => undefined, // It can be explained once more.
    );
  }, []);

  const open = () => {
    // Set without waiting for storage, so that a second press can't open it again; a failed write
    // is only reported.
    setWasShown(true);
    setSpendEarnedTooltipShown('yes').catch(captureException);
    // The measurements arrive in a callback and are relative to the window, not to the parent
    // view.
    anchor.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }));
  };
  return (
    <>
      <Pressable
        ref={anchor}
        accessibilityRole="button"
        accessibilityLabel={i18n.t('spendBackAwardTooltip.title')}
        disabled={wasShown}
        onPress={open}
      >
        {badge}
      </Pressable>
      {place ? (
        <Popover place={place} onClose={() => setPlace(undefined)}>
          <VorplaTextV2 fontWeight="bold">{i18n.t('spendBackAwardTooltip.title')}</VorplaTextV2>
          <VorplaTextV2 dynamicType="Caption2">{i18n.t('spendBackAwardTooltip.subtitle')}</VorplaTextV2>
        </Popover>
      ) : null}
    </>
  );
}
