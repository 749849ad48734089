import { useQuery } from '@tanstack/react-query';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { statusOf } from '@/core/utils/errors';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { receiveGiftCard } from '../model/giftCardActions';
import { getGiftCardFromToken } from '../model/giftCardApi';
import { selectGiftCard } from '../model/giftCardSelectors';

/** A card of the wallet. One that no list has brought, as after a reload, is fetched by itself. */
export function useOwnGiftCard(uuid: string) {
  const dispatch = useAppDispatch();
  const giftCard = useAppSelector((state) => selectGiftCard(state, uuid));
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['gift-card', uuid],
    queryFn: () => getGiftCardFromToken(uuid),
    enabled: !giftCard,
    gcTime: 0,
  });
  useWhenTrue(!giftCard && !!data, () => data && dispatch(receiveGiftCard(data)));
  const hasFailed = !giftCard && !!error && !isFetching;
  return {
    giftCard,
    /** For the `Page` that shows it. */
    page: {
      isLoading: !giftCard && !hasFailed,
      hasFailed: hasFailed && statusOf(error) !== http.StatusNotFound,
      failedText: i18n.t('viewGC.notLoaded'),
      onRetry: () => void refetch(),
    },
  };
}
