import { openAppSettings } from '@/platform/permissions';
import { i18n } from '@/core/i18n/i18n';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';

/** The phone doesn't ask for the permission again: its settings have it. */
export function TurnOnFaceIDView() {
  return (
    <Page>
      <EmptyState
        title={i18n.t('turnOnFaceIDView.title')}
        text={i18n.t('turnOnFaceIDView.subTitle')}
        action={{ title: i18n.t('turnOnFaceIDView.button'), onPress: openAppSettings }}
      />
    </Page>
  );
}
