import { i18n } from '@/core/i18n/i18n';
import { NoConnection } from '../illustrations/NoConnection';
import { EmptyState } from '../page/EmptyState';

type Props = { text?: string; onRetry?: () => void };

/** In place of a page that didn't come, usually for want of a line. */
export function NotLoaded({ text, onRetry }: Props) {
  return (
    <EmptyState
      role="alert"
      picture={<NoConnection width={180} />}
      title={text ?? i18n.t('notLoaded')}
      action={onRetry && { title: i18n.t('tryAgain'), onPress: () => onRetry() }}
    />
  );
}
