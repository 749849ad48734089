import { useEffect, useEffectEvent } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { onConnectionChange } from '@/platform/network';
import { NoConnection } from '../illustrations/NoConnection';
import { EmptyState } from '../page/EmptyState';

type Props = { text?: string; onRetry?: () => void };

/** In place of a page that didn't come, usually for want of a line: it tries again by itself when that is back. */
export function NotLoaded({ text, onRetry }: Props) {
  const retry = useEffectEvent(() => onRetry?.());
  useEffect(() => onConnectionChange(({ isConnected }) => isConnected && retry()), []);
  return (
    <EmptyState
      role="alert"
      picture={<NoConnection width={180} />}
      title={text ?? i18n.t('notLoaded')}
      action={onRetry && { title: i18n.t('tryAgain'), onPress: () => onRetry() }}
    />
  );
}
