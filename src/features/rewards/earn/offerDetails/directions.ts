/*
 * Builds a directions link for each map app from the coordinates, lets the shopper pick one in an
 * action sheet and opens it.
 */
import { phonePlatform } from '@/platform/device';
import { showActionSheet } from '@/platform/dialogs';
import { openURL } from '@/platform/linking';
import type { Position } from '@/platform/location';
import { i18n } from '@/core/i18n/i18n';

/** Lets the shopper choose the app that shows the way. */
export async function handleDirections({ latitude, longitude }: Position): Promise<void> {
  const place = `${latitude},${longitude}`;
  // Both links are built, then slice(1) drops the Apple one on phones other than iOS.
  const apps = [
    { title: i18n.t('offerDetails.appleMaps'), url: `http://maps.apple.com/?daddr=${place}` },
    {
      title: i18n.t('offerDetails.googleMaps'),
      url: `https://www.google.com/maps/dir/?api=1&destination=${place}`,
    },
  ].slice(phonePlatform === 'ios' ? 0 : 1);
  // The answer is used as an index into options, where cancel comes last. That index is
  // apps.length, 2 on iOS and 1 elsewhere, so apps[chosen] is undefined after a cancel and nothing
  // opens.
  const chosen = await showActionSheet({
    title: i18n.t('offerDetails.showDirections'),
    message: i18n.t('offerDetails.pleaseSelectMapsApp'),
    options: [...apps.map(({ title }) => title), i18n.t('cancel')],
    cancelIndex: apps.length,
  });
  // A phone without that app says so itself.
  if (apps[chosen]) await openURL(apps[chosen].url).catch(() => undefined);
}
