import { useEffect, useEffectEvent } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { onConnectionChange } from '@/platform/network';
import { NoConnection } from '../illustrations/NoConnection';
import { EmptyState } from '../page/EmptyState';

type Props = { text?: string; onRetry?: () => void };

/**
 * Shown in place of a page that couldn't be loaded, mostly because there is no internet connection. Tries
 * again by itself when the connection is back.
 */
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
