import { useQuery } from '@tanstack/react-query';
import { post } from '@/core/http/client';
import { useAppSelector } from '@/core/store/hooks';
import { queryClient } from '@/core/store/queryClient';
import { selectIsLoggedIn } from '@/core/store/splashReducer';

/** Tells the service which click of a partner's link brought the shopper. */
export const sendIRClickID = (clickId: string) =>
  post(`/v3/tracking/impact/on-demand-click/${encodeURIComponent(clickId)}`);

/** Once somebody is signed in. The client is named since the app's root stands outside its provider. */
export function useSendIRClickIDQueryRequest(clickId: string | undefined) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  return useQuery(
    {
      queryKey: ['ir_click_id', clickId],
      enabled: !!clickId && isLoggedIn,
      queryFn: async () => {
        if (!clickId) throw new Error('irClickID is undefined');
        await sendIRClickID(clickId);
        return true;
      },
    },
    queryClient,
  );
}
