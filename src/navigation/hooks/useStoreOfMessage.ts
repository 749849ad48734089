import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectStoreToVisit, setStoreVisit } from '../routes/deepLinkSlice';
import { afterSheets } from './followAlone';

/** Opens the store that a push message was about, once there are tabs to come back to. */
export function useStoreOfMessage(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const visit = useAppSelector(selectStoreToVisit);
  useEffect(() => {
    if (!visit) return;
    dispatch(setStoreVisit(undefined));
    afterSheets(dispatch, () => navigation.navigate('WebBrowser', visit));
  }, [dispatch, navigation, visit]);
}
