import { useState } from 'react';
import { useIsFocused } from '@react-navigation/native';

import { useAppSelector } from '@/core/store/hooks';
import { selectIsGuestSession } from '@/core/store/shopperSelectors';
import { LoginWithBottomSheetViews } from '@/features/shopper/auth/model/steps';
import { selectSignInSheetView } from '@/features/shopper/auth/model/steps/stepSelectors';

/** Whether a screen shows the sign-in sheet. A screen that another language draws anew takes its guest's sheet up again. */
export function useSignInSheetOpen() {
  const isFocused = useIsFocused();
  const isBegun = useAppSelector(
    (state) =>
      selectIsGuestSession(state) && selectSignInSheetView(state) !== LoginWithBottomSheetViews.LOGIN_INFO,
  );
  return useState(isFocused && isBegun);
}
