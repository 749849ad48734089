import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';

/** A day as the back end wrote it, whatever the phone's time zone. "short" leaves out the year. */
export const formatOrderDate = (date: string, length: 'short' | 'long' = 'long'): string =>
  date
    ? DateTimeLib.parseZone(date).format(
        localPattern(ConfigMap.getCurrent().meta.dateFormat[length === 'short' ? 2 : 4]),
      )
    : '';
