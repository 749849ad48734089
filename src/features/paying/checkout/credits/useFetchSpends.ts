/*
 * Loads the checkout's spends and copies the usable ones into the checkout state, while the
 * returned query lets the caller follow the loading.
 */
import { useEffect } from 'react';
import { useQuery } from '@tanstack/react-query';
import { setAvailableSpends } from '../model/checkoutActions';
import { getSpends } from '../model/checkoutApi';
import { useCheckoutSession } from '../flow/checkoutSession';

/** What expires soonest is used first. */
export function useFetchSpends() {
  const { uuid, dispatch } = useCheckoutSession();
  const query = useQuery({
    queryKey: ['checkout-pr-spends', uuid],
    queryFn: () => getSpends(uuid),
    gcTime: 0,
  });
  const { data } = query;
  useEffect(() => {
    // `filter` makes a new array, so the sort below leaves the query's cached data untouched.
    const spends = data?.filter((spend) => !spend.deleted && !spend.is_discount);
    if (spends)
      dispatch(
        setAvailableSpends(spends.sort((a, b) => Date.parse(a.expires_at) - Date.parse(b.expires_at))),
      );
  }, [data, dispatch]);
  return query;
}
